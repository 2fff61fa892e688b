/*
 * Holds the state behind the form that registers a company or adds modules to one the user already
 * has. The loaded companies fill a wheel picker below an entry for a new company, and the choice
 * made there decides which way create goes. create asks missing for a complaint first, and only
 * then sends the requests and closes the scene.
 */
import { useState } from 'react';
import { getStoreGroup, type StoreGroup } from '#/api/clients/workplaceCreation';
import { formatBusinessNumber, isWholeBusinessNumber } from '#/core/businessNumber';
import { useOwnScene } from '#/core/ownScene';
import { textOf } from '#/core/serverValues';
import { lightImpact } from '#/platform/haptics';
import { useAppState } from '#/state/rootState';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import type { Sending } from '#/ui/loading/useSending';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { moduleCreator, type NewModule } from '../moduleCreator';
import { useWorkplaceSending } from '../useWorkplaceSending';
import { companyCreator } from './companyCreator';

export type Kind = NewModule['moduleType'];

/**
 * toggleKind filters this list, so the kinds keep this order however they are tapped, and
 * createModules sends them in it.
 */
const allKinds: readonly Kind[] = ['HR', 'EXPENSE', 'SALES'];
const newCompany = '신규';

/**
 * Also names the selected entry of the picker, so both uses must build the same text. An empty
 * number adds no brackets.
 */
function labelOf(company?: StoreGroup): string {
  if (!company) return newCompany;
  const number = textOf(company.storeRegNum);
  return textOf(company.storeName) + (number && `(${number})`);
}

/** The form for a new company, or for new modules in one that the user has. */
export function useNewWorkplace() {
  // Without them only a new company can be registered.
  const { value: companies, isLoading } = useLoad(async () => (await getStoreGroup()).data?.list);
  const [company, setCompany] = useState<StoreGroup>();
  const [businessNumber, setBusinessNumber] = useState('');
  const [storeName, setStoreName] = useState('');
  const [kinds, setKinds] = useState(allKinds);
  // React calls a function given to useState once, on the first render. The creator that it
  // returns is then kept for the life of the form.
  const [createCompany] = useState(companyCreator);
  const [createModule] = useState(moduleCreator);
  const shownGroups = useAppState(({ store }) => store.dataSource);
  const scene = useOwnScene();
  const { isSending, send } = useWorkplaceSending();

  const chooseCompany = (chosen?: StoreGroup) => {
    setCompany(chosen);
    setKinds(chosen ? ['HR'] : allKinds);
  };

  const openPicker = () =>
    WheelPicker.show({
      title: '메뉴 선택',
      columns: [[newCompany, ...(companies ?? []).map(labelOf)]],
      selected: [labelOf(company)],
      maxTextLength: 50,
      // Entry 0 is the new company, so the list is shifted by one: entry 2 is companies[1], while
      // entry 0 reads index -1 and gives undefined.
      onConfirm: ({ indexes: [index = 0] }) => chooseCompany(companies?.[index - 1]),
    });

  // Flips only the tapped kind: with HR and SALES chosen, tapping HR leaves SALES, and tapping
  // EXPENSE gives all three in list order.
  const toggleKind = (kind: Kind) => setKinds(allKinds.filter((other) => kinds.includes(other) !== (other === kind)));

  const missing = () => {
    if (!company && !isWholeBusinessNumber(businessNumber)) return '사업자 등록번호를 넣어주세요';
    if (!storeName) return '사업장명을 넣어주세요';
    return kinds.length === 0 ? '사업장 종류를 넣어주세요' : undefined;
  };

  const createModules = async ({ storeGroupId }: StoreGroup, { step }: Sending) => {
    // One request after another; a step that rejects ends the loop and keeps the scene open.
    for (const moduleType of kinds) {
      const module = { moduleType, groupId: storeGroupId, storeName };
      await step(moduleType, module, () => createModule(module, shownGroups));
    }
  };

  const create = async () => {
    const complaint = missing();
    if (complaint) return tell(complaint);
    await send(async (sending) => {
      if (company) await createModules(company, sending);
      else await createCompany({ companyRegNum: businessNumber, companyName: storeName, storeName }, companies);
      scene.close();
    });
  };

  return {
    isBusy: isLoading || isSending,
    isNewCompany: !company,
    choiceText: labelOf(company),
    businessNumber,
    storeName,
    kinds,
    openPicker,
    typeBusinessNumber: (text: string) => {
      lightImpact();
      setBusinessNumber(formatBusinessNumber(text));
    },
    typeStoreName: (text: string) => {
      lightImpact();
      setStoreName(text);
    },
    toggleKind,
    create,
  };
}
