/*
 * Drives the editor hook through its own handlers, with the staff client mocked, and checks what
 * is posted and whether the scene closes. The first test follows a creation that succeeds. The
 * table after it compares lost answers with refused ones, for new and for stored records.
 */
import { act } from '@testing-library/react-native';
import { createRolls, updateRollsList } from '#/api/clients/staff';
import { noteRefusal } from '#/api/refusals';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook, router } from '#/testing/scene';
import { useWorkRecordEditor } from './useWorkRecordEditor';
import { withEnd, withStart } from './workLogs';

jest.mock('#/api/clients/staff');

test('a new record is created with both of its times', async () => {
  await AuthService.getInstance().setStoreId(101);
  const editor = await renderSceneHook(() => useWorkRecordEditor({ byCreateWorkLogButton: true, staff_id: 7 }));
  // A shift over midnight in UTC: 22:00 to 06:30 is eight and a half hours, and both ends must
  // arrive as the same instants.
  const [start, end] = [Date.parse('2025-03-08T22:00Z'), Date.parse('2025-03-09T06:30Z')];
  act(() =>
    editor.current.changeWorkLog(editor.current.workLogs[0]!.key, (log) => withEnd(withStart(log, start), end)),
  );
  await act(async () => editor.current.onPressCreateWorkLogButton());
  expect(jest.mocked(createRolls).mock.calls).toEqual([
    [[{ create_type: 3, start_date: start, end_date: end, store_id: '101', user_id: 7 }]],
  ]);
  expect(router.pop).toHaveBeenCalledTimes(1);
});

/**
 * Notes the very array that was posted, which is the one the hook later asks `isRefused` about.
 */
const refuse = (record: unknown) => (noteRefusal(record), Promise.reject('Refused'));
/**
 * Rejects without a note, so the hook cannot tell whether the server has stored anything.
 */
const loseAnswer = () => Promise.reject('No network');

test.each([
  ['a new record whose answer is lost closes the scene', true, loseAnswer, true],
  ['a new record that is refused can be corrected', true, refuse, false],
  ['a change whose answer is lost can be sent again', false, loseAnswer, false],
])('%s, and the scene below loads anew once it is left', async (_name, isNew, answer, isClosed) => {
  await AuthService.getInstance().setStoreId(101);
  jest.mocked(updateRollsList).mockImplementation(answer);
  const [start, end] = [Date.parse('2025-03-08T22:00Z'), Date.parse('2025-03-09T06:30Z')];
  const rolls = [{ rolls_id: 5, start_time_e: start, end_time_e: end }];
  const editor = await renderSceneHook(() => useWorkRecordEditor({ rolls, passed_rolls_id: 5, staff_id: 7 }));
  if (isNew) act(() => editor.current.onPressAddWorkLogButton());
  // The last row is the added one in the first two cases and the stored record 5 in the third.
  const { key } = editor.current.workLogs.at(-1)!;
  // The extra minute makes the end 06:31, so the stored record counts as changed too.
  act(() => editor.current.changeWorkLog(key, (log) => withEnd(withStart(log, start), end + 60_000)));
  await act(async () => editor.current.onPressSaveButton());
  expect(router.pop).toHaveBeenCalledTimes(isClosed ? 1 : 0);
  act(() => editor.current.onPressBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  // One refresh is expected in every case, also where the scene had closed before the back press.
  expect(router.refresh.mock.calls).toEqual([[{ fromWorkRecored: true }]]);
});
