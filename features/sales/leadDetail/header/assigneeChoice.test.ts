import { assigneeIds, toggleAssignee } from './assigneeChoice';

it.each([
  [[0], 5, [5], [5]],
  [[5], 3, [5, 3], [5, 3]],
  [[5, 3], 5, [3], [3]],
  [[5, 3], 0, [0], []],
  [[0], 0, [], []],
])('with %j chosen a press on %i leaves %j and sends %j', (before, pressed, after, sent) => {
  expect(toggleAssignee(before, pressed)).toEqual(after);
  expect(assigneeIds(after)).toEqual(sent);
});
