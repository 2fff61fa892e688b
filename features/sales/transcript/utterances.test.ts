import { isStaffSide, recognizedLanguages, wordingOf } from './utterances';

const utterance = (speaker: string, ...marks: boolean[]) => ({
  speaker,
  startTime: 0,
  contents: marks.map((select, index) => ({ transcript: `text ${index}`, select })),
});

it('takes the first voice for the staff until a label names the voices', () => {
  const voices = ['spk_0', 'spk_1', 'spk_2'].map((speaker) => utterance(speaker));
  const label = { keys: ['spk_1', 'spk_2'], userName: '서윤슬', userId: 7 };
  expect(voices.map((voice) => isStaffSide(voice, undefined))).toEqual([true, false, false]);
  expect(voices.map((voice) => isStaffSide(voice, label))).toEqual([false, true, true]);
});

it.each([
  [[false, true], { index: 1, transcript: 'text 1' }],
  [[false, false], { index: 0, transcript: 'text 0' }],
  [[], { transcript: '' }],
])('reads the marks %j', (marks, wording) => {
  expect(wordingOf(utterance('spk_0', ...marks))).toStrictEqual(wording);
});

it.each([
  [['en-US', 'ko-KR'], 'Korean, English'],
  [['en-US'], 'English'],
  [['ja-JP'], ''],
  [null, ''],
])('names the languages %j', (codes, text) => {
  expect(recognizedLanguages(codes)).toBe(text);
});
