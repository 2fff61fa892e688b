/*
 * Loads the contract text for a draft, keeps the chosen way of signing and starts the signing. A
 * seal is sent from here at once, while a signature by hand first needs the scene with the pad,
 * which gets the same draft.
 */
import { useState } from 'react';
import { getHtmlForManager } from '#/api/clients/contracts';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { currentIds } from '#/core/storage/currentIds';
import { useLoad } from '#/ui/loading/useLoad';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { useContractSigning, type ContractDraft } from './useContractSigning';

/**
 * The wheel answers with a position in this list, so 0 is the signature and 1 the seal.
 */
const ways = ['서명', '도장'] as const;

async function loadContract({ companyName, ownerName, contractUserId, salaryId }: ContractDraft): Promise<string> {
  const { storeId, userId } = await currentIds();
  const { data } = await getHtmlForManager(storeId, companyName, ownerName, contractUserId, salaryId, Number(userId));
  return textOf(data);
}

/** The unsigned contract, and the way in which the employer will sign it. */
export function useContractPreview({ companyName, ownerName, salaryId, contractUserId }: ContractDraft) {
  // Picks out the four fields, so that nothing else that came with the props is handed on to the
  // next scene.
  const draft = { companyName, ownerName, salaryId, contractUserId };
  const contract = useLoad(() => loadContract(draft));
  const { isSending, signWithSeal } = useContractSigning(draft);
  const [way, setWay] = useState<(typeof ways)[number]>();

  const choose = () =>
    WheelPicker.show({
      title: '메뉴 선택',
      columns: [ways],
      selected: way && [way],
      maxTextLength: 20,
      onConfirm: ({ indexes: [index = 0] }) => setWay(ways[index]),
    });

  const sign = () => {
    WheelPicker.hide();
    // Anything but the seal leads to the pad, also a way that is still undefined.
    if (way === '도장') signWithSeal();
    else openScene('contractSignature', draft);
  };

  return {
    html: contract.value,
    hasFailed: contract.hasFailed,
    reload: contract.reload,
    isBusy: contract.isLoading || isSending,
    way,
    choose,
    sign,
  };
}
