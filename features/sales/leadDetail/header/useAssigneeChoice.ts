import { required } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { getAssigningList, getSalesStaffList, postLeadAssign } from '../../service/SalesService';
import { assigneeIds, findAssignees, nobody, toggleAssignee } from './assigneeChoice';

async function loadChoice(leadId: number) {
  const assigned = required(await getAssigningList(leadId)).map(({ userId }) => userId);
  const fullList = [nobody, ...(await getSalesStaffList())];
  return { fullList, shownList: fullList, selected: assigned.length > 0 ? assigned : [nobody.userId] };
}

/** One opening of the assignee list. */
export function useAssigneeChoice(leadId: number, onTry: () => void, onAssigned: () => void) {
  const { value: choice, isLoading, isRefreshing, hasFailed, refresh, setValue } = useLoad(() => loadChoice(leadId));
  const { isSending, send } = useSending();
  // Saving replaces the stored list. Until that is known nothing is selected, and so nothing can be saved.
  const selected = choice?.selected ?? [];

  async function assign() {
    onTry();
    await postLeadAssign(leadId, assigneeIds(selected));
    onAssigned();
  }

  return {
    shownList: choice?.shownList ?? [],
    selected,
    loading: isLoading,
    refreshing: isRefreshing,
    saving: isSending,
    confirmEnabled: selected.length > 0,
    hasFailed: hasFailed && !choice,
    refresh,
    search: (text: string) => choice && setValue({ ...choice, shownList: findAssignees(choice.fullList, text) }),
    toggle: (userId: number) => choice && setValue({ ...choice, selected: toggleAssignee(selected, userId) }),
    confirm: () => void send(assign),
  };
}
