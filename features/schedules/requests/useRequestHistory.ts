/*
 * Holds the history of requests for one month, narrowed down by status and by name. The month
 * decides what is loaded from the server, while status and keyword only filter what is already
 * there, so changing them causes no request. What is left after the filters is grouped by day. The
 * two pickers share the wheel, which is hidden when the scene is refreshed.
 */
import { useState } from 'react';
import { getScheduleMemberRequest } from '#/api/clients/schedules';
import { useSceneRefresh } from '#/core/ownScene';
import { listOf } from '#/core/serverValues';
import { requiredStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { storeTime, type Dayjs } from '#/core/time';
import { startOfService } from '#/domain/history/startOfService';
import { useLoad } from '#/ui/loading/useLoad';
import { showMonthWheel } from '#/ui/wheelPicker/monthWheel';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { filterRequests, groupByDay, statusOptions, type StatusOption } from './requestSections';

/**
 * Expects the first moment of a month in store time, since the start of the search is taken from
 * it as it stands.
 */
async function loadAnswered(month: Dayjs) {
  const { result } = await getScheduleMemberRequest({
    search_store_id: await requiredStoreId(),
    search_type: 1,
    search_start_date: month.valueOf(),
    search_end_date: month.endOf('month').valueOf(),
    request_status: 'ALL',
  });
  return listOf(result);
}

export function useRequestHistory() {
  const [month, setMonth] = useState(() => storeTime().startOf('month'));
  const [status, setStatus] = useState<StatusOption>('full');
  const [keyword, setKeyword] = useState('');
  // The month goes along as a number, which compares by value; two date objects of the same month
  // would count as different.
  const load = useLoad(() => loadAnswered(month), month.valueOf());

  useSceneRefresh(({ needToUpdate }) => {
    WheelPicker.hide();
    if (needToUpdate) void load.reload();
  });

  const pickStatus = () =>
    WheelPicker.show({
      title: `${strings.approve}/${strings.disapprove}`,
      columns: [statusOptions.map((option) => strings[option])],
      selected: [strings[status]],
      // The wheel shows translated texts, so the choice is read back by its position: index 1 is
      // 'approve'. This works because the column is made from statusOptions in the same order.
      onConfirm: ({ indexes: [index = 0] }) => setStatus(statusOptions[index]!),
    });

  const pickMonth = () =>
    showMonthWheel({
      first: storeTime(startOfService),
      last: storeTime().add(1, 'month'),
      selected: month,
      // Picking the month that is already shown would leave its number unchanged, so that choice
      // loads the list again directly.
      onConfirm: (picked) => (picked.valueOf() === month.valueOf() ? void load.reload() : setMonth(picked)),
    });

  const sections = groupByDay(filterRequests(load.value ?? [], status, keyword));
  return { load, sections, month, status, keyword, setKeyword, pickStatus, pickMonth };
}
