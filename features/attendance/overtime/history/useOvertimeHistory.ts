/*
 * Keeps the state behind the whole staff's overtime for a month: the loaded rows, the picked
 * decision and the search text. Typing changes `keyword` at once and `searched` a moment later;
 * only the latter filters the rows, which are then grouped by day on every render. A scene refresh
 * that carries `needToUpdate` loads the month again.
 */
import { useEffect, useState } from 'react';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { useSceneRefresh } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { filterOptions, filterRows, groupByDay, type FilterOption } from './historyRows';
import { useOvertimeMonth } from './useOvertimeMonth';

/** In milliseconds after the last key, so that quick typing draws the list only once. */
const searchDelay = 20;

export function useOvertimeHistory() {
  const month = useOvertimeMonth({ userId: null, monthsAhead: 1 });
  const [option, setOption] = useState<FilterOption>('full');
  const [keyword, onChangeSearchKeyword] = useState('');
  const [searched, setSearched] = useState('');

  useEffect(() => {
    // A key pressed 10 ms after another clears the first timer, so only the later text reaches
    // `searched`.
    const timer = setTimeout(() => setSearched(keyword), searchDelay);
    return () => clearTimeout(timer);
  }, [keyword]);

  useSceneRefresh(({ needToUpdate }) => {
    WheelPicker.hide();
    if (needToUpdate) void month.reload();
  });

  const onPressSelectHistory = () =>
    WheelPicker.show({
      title: strings.approvalOrNot,
      columns: [filterOptions.map((one) => strings[one])],
      selected: [strings[option]],
      // The picker's column is built from `filterOptions` in the same order, so its index leads
      // straight back to the option. An index outside the list falls back to 'full'.
      onConfirm: ({ indexes: [index = 0] }) => setOption(filterOptions[index] ?? 'full'),
    });

  const { rows: extraDecisionList, dateForSearch } = month;
  const onPressItem = (item: OvertimeRequest) =>
    openScene('overtimeWorkHistory', { userId: textOf(item.user_id), item, dateForSearch });

  return {
    month,
    approvalList: groupByDay(filterRows(extraDecisionList ?? [], option, searched)),
    selectedPickerOptions: strings[option],
    keyword,
    onChangeSearchKeyword,
    onPressSelectHistory,
    onPressItem,
  };
}
