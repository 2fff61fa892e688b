/*
 * Connects the records loaded by `useAbnormalRecords` to the list, with a spinner while loading
 * and a retry after a failure.
 */
import type { SceneProps } from '#/core/scenes';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { AbnormalRecordSectionList } from './AbnormalRecordSectionList';
import { useAbnormalRecords, type ListedDays } from './useAbnormalRecords';

declare module '#/core/scenes' {
  interface SceneProps {
    rollsAbnormalList: ListedDays;
  }
}

/** The work records that lack a clock-in or a clock-out. */
export function AbnormalRecordListScreen({ startTimestamp, endTimestamp }: SceneProps['rollsAbnormalList']) {
  const records = useAbnormalRecords({ startTimestamp, endTimestamp });
  // The hook empties `dataSource` on failure, so the retry is reached even when records were
  // listed before. An empty list without a failure leaves the page blank.
  return (
    <Screen isBusy={records.isSpinnerShow}>
      {records.dataSource.length > 0 ? (
        <AbnormalRecordSectionList dataSource={records.dataSource} onPressItem={records.onPressItem} />
      ) : (
        records.hasFailed && <LoadFailed onRetry={records.reload} />
      )}
    </Screen>
  );
}
