/*
 * Checks grouping and switching on plain entries, then saving through the hook with the staff
 * client mocked.
 */
import { act } from '@testing-library/react-native';
import { getCommuteOpenSetting, getCommuteOpenStatusList, type WorkLogPermissionEntry } from '#/api/clients/staff';
import { strings } from '#/core/texts/strings';
import { renderSceneHook } from '#/testing/scene';
import { areAllOpen, groupByPayBasis, permissionChange, withAllFlipped, withOneFlipped } from './permissionEntries';
import { useWorkLogPermissions } from './useWorkLogPermissions';

// The automock replaces the client's functions, so the hook test has to supply the replies itself.
jest.mock('#/api/clients/staff');

/**
 * The index becomes the user_id, so the first entry is user 0. The given fields are spread last
 * and override the defaults.
 */
const entriesOf = (...entries: Partial<WorkLogPermissionEntry>[]) =>
  entries.map(
    (entry, user_id) => ({ user_id, store_id: 1, status: 3, commute_open: 1, ...entry }) as WorkLogPermissionEntry,
  );

// In the first case position 5 matches no pay type and falls into the last group, which needs a
// title because there are others. In the second it is the only group and has none; the person with
// status 1 is left out.
test.each([
  [
    [{ position: 1 }, { position: 5 }, { position: 3 }, { position: 1 }],
    ['월급직 (1)', '시급직 (2)', '근로계약 체결 필요 (1)'],
  ],
  [[{ position: 0 }, { position: 2, status: 1 }], [undefined]],
  [[{ position: 2, status: 1 }], []],
])('the groups of %j', (entries, titles) => {
  // The titles are looked up during grouping, so the language must be set first.
  strings.setLanguage('ko');
  expect(groupByPayBasis(entriesOf(...entries)).map(({ title }) => title)).toEqual(titles);
});

test('somebody who is not listed counts for the whole staff, and is switched with it', () => {
  const entries = entriesOf({}, { status: 1, commute_open: 0 });
  expect(areAllOpen(entries)).toBe(false);
  const opened = withAllFlipped(entries);
  expect(permissionChange(opened, '1')).toMatchObject({ all_flag: 1, all_flag_use: 1 });
  expect(permissionChange(withOneFlipped(opened, 0), '1')).toMatchObject({
    all_flag: 0,
    commuteOpenSettingVOS: [{ commute_open: 0 }, { commute_open: 1 }],
  });
});

test('nothing is saved after a failed load, but an empty staff is', async () => {
  jest
    .mocked(getCommuteOpenStatusList)
    .mockRejectedValueOnce('No network')
    .mockResolvedValue({ commute_open_status_list: [] } as never);
  const permissions = await renderSceneHook(useWorkLogPermissions);
  await act(async () => permissions.current.save());
  expect(getCommuteOpenSetting).not.toHaveBeenCalled();
  await act(async () => permissions.current.save());
  // The rejection serves one call only, and later loads get the empty list. every is true for an
  // empty array, hence all_flag 1.
  expect(getCommuteOpenSetting).toHaveBeenCalledWith(
    expect.objectContaining({ all_flag: 1, commuteOpenSettingVOS: [] }),
  );
});
