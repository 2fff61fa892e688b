import { act } from '@testing-library/react-native';
import { createRolls } from '#/api/clients/staff';
import { AuthService } from '#/core/storage/AuthService';
import { renderSceneHook, router } from '#/testing/scene';
import { useWorkRecordEditor } from './useWorkRecordEditor';
import { withEnd, withStart } from './workLogs';

jest.mock('#/api/clients/staff');

test('a new record is created with both of its times', async () => {
  await AuthService.getInstance().setStoreId(101);
  const editor = await renderSceneHook(() => useWorkRecordEditor({ byCreateWorkLogButton: true, staff_id: 7 }));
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
