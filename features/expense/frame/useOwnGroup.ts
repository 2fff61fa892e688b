import { AuthService } from '#/core/storage/AuthService';
import { useLoad } from '#/ui/loading/useLoad';

/** The entry of the current workplace's company; nothing until storage has told which that is. */
export function useOwnGroup<Group>(
  groups: readonly Group[],
  idOf: (group: Group) => number | null | undefined,
): { group: Group | undefined; isLoading: boolean } {
  const { value: stored, isLoading } = useLoad(() => AuthService.getInstance().getStoreGroupId());
  // Storage holds "null" for a workplace outside any group.
  return { group: groups.find((group) => String(idOf(group) || null) === stored), isLoading };
}
