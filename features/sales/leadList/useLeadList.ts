import { useRef } from 'react';
import { ignoreFailure } from '#/core/failures';
import { openScene } from '#/core/scenes';
import { getStoreList } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';
import { useSearchedList } from '../frame/useSearchedList';
import type { SalesLeadRecord } from '../service/records';
import { getLeadList, postCSNotifyCountReset } from '../service/SalesService';

export function useLeadList() {
  const dispatch = useAppDispatch();
  const hasOpened = useRef(false);

  /** Opening the list counts as having seen what is new: the list of workplaces then shows no count for it. */
  async function loadLeads(page: number, keyword: string) {
    if (hasOpened.current) return getLeadList(page, keyword);
    hasOpened.current = true;
    await postCSNotifyCountReset().catch(ignoreFailure);
    return getLeadList(page, keyword).finally(() => dispatch(getStoreList.REQUEST({ refreshing: false })));
  }

  const list = useSearchedList(loadLeads, ({ salesLeadId }) => salesLeadId);
  const { refresh, setRows } = list;

  function openLead({ salesLeadId, isNew }: SalesLeadRecord) {
    openScene('salesHistoryDetail', { leadID: salesLeadId, onMainRefresh: refresh });
    if (isNew) setRows((rows) => rows.map((row) => (row.salesLeadId === salesLeadId ? { ...row, isNew: false } : row)));
  }

  return { list, openLead };
}
