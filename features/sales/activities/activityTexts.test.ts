/*
 * Checks the time line with its duration, and how the words of a message are filled in and styled.
 */
import { messageWords, timeLine } from './activityTexts';

it.each([
  [3725, ', 1시간 2분 5초'],
  [3605, ', 1시간 5초'],
  [3600, ', 1시간'],
  [65, ', 1분 5초'],
  [0, ''],
  [null, ''],
])('%s seconds add "%s" to the time', (durationSecond, added) => {
  expect(timeLine({ createdAt: '2026-03-05 14:07:09', durationSecond })).toBe(`2026-03-05 14:07:09${added}`);
});

it('styles each word by the first argument that contains it, and takes values as they are', () => {
  const words = messageWords({
    messageFormat: '{0} 님이 {1} 상사 {2} {3}',
    messageArgs: [
      { value: '$& {1}', style: 'bold' },
      { value: '한결상사', style: 'color', color: '#007dff' },
      { value: '비밀', style: 'hidden' as never },
    ],
  });
  // '$&' and '{1}' come from a value and stay as written, '상사' is coloured because '한결상사' contains
  // it, the word with the unknown style is gone, and '{3}' has no argument to replace it.
  expect(words).toEqual([
    { text: '$&', isBold: true },
    { text: '{1}', isBold: true },
    { text: '님이' },
    { text: '한결상사', color: '#007dff' },
    { text: '상사', color: '#007dff' },
    { text: '{3}' },
  ]);
});
