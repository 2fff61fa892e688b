/** Where the rows of one person's month stand. */
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { rowKey } from './historyRows';

export const headerHeight = 70;
export const rowHeight = 68;
export const separatorHeight = 1;
export const bottomMargin = 16;

const step = rowHeight + separatorHeight;

export const staffRowLayout = (_rows: unknown, index: number) => ({
  length: step,
  offset: headerHeight + step * index,
  index,
});

/** How far to scroll to bring a row to the top, or as near as the list's end allows. Nothing when it is not listed. */
export function offsetOfRow(rows: readonly OvertimeRequest[], row: Partial<OvertimeRequest>, visibleHeight: number) {
  const index = rows.findIndex((one) => rowKey(one) === rowKey(row));
  if (index < 0) return undefined;
  const furthest = headerHeight + step * rows.length + bottomMargin - visibleHeight;
  return Math.max(0, Math.min(staffRowLayout(rows, index).offset, furthest));
}
