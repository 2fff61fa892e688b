import { useState } from 'react';
import type { Load } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { postMinimumCashBase, type DailyHistoryKind } from '../../service/home';
import { payloadOf } from '../../service/storeCall';

interface Figures {
  isLinked: boolean;
  /** 0 while none is set. */
  baseValue: number;
}

export type BaseLine = ReturnType<typeof useBaseLine>;

/** The editor of a chart's base line. Each good load opens it when there is no base line, and closes it otherwise. */
export function useBaseLine(kind: DailyHistoryKind, load: Pick<Load<Figures>, 'value' | 'reload'>) {
  const figures = load.value;
  const [choice, setChoice] = useState<{ figures: Figures | undefined; isOpen: boolean }>();
  const [amount, setAmount] = useState<number>();
  const { isSending, send } = useSending();
  const hasBaseLine = Boolean(figures?.baseValue);
  const isWanted = choice && choice.figures === figures ? choice.isOpen : !hasBaseLine;
  const close = () => setChoice({ figures, isOpen: false });

  const save = () =>
    send(async () => {
      payloadOf(await postMinimumCashBase(String(amount ?? ''), kind));
      if (kind === 'CARD') setAmount(undefined);
      close();
      await load.reload();
    });

  return {
    isOpen: Boolean(figures?.isLinked) && isWanted,
    isSaving: isSending,
    amount,
    setAmount,
    open: () => setChoice({ figures, isOpen: true }),
    /** There is no way past the editor until a base line is set. */
    close: hasBaseLine ? close : undefined,
    save,
  };
}
