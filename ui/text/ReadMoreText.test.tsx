/*
 * Checks shortening, opening and closing of a long text. The test renderer lays out no text, so
 * each test sends the line layout to the measuring copy by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReadMoreText } from './ReadMoreText';

/**
 * Three lines against a limit of two, so the last must be cut off.
 */
const lines = ['함께 일할 분을 찾습니다. 주말에도 ', '나오실 수 있으면 더 좋습니다. 편하게 ', '연락해 주세요.'];
const text = lines.join('');

/**
 * Leaves the text opened, after checking that it was shortened first.
 */
function open(readLessText: string) {
  render(
    <ReadMoreText numberOfLines={2} readMoreText="더보기" readLessText={readLessText}>
      {text}
    </ReadMoreText>,
  );
  // The text is looked up with hidden elements included, because the copy is out of reach of
  // screen readers.
  const copy = screen.getAllByText(text, { includeHiddenElements: true })[0]!;
  fireEvent(copy, 'textLayout', { nativeEvent: { lines: lines.map((line) => ({ text: line })) } });
  expect(screen.getByText(/\.\.\.더보기$/)).toBeTruthy();
  expect(screen.queryByText(/연락해/)).toBeNull();
  fireEvent.press(screen.getByText('더보기'));
}

it('opens a long text and closes it again', () => {
  open(' 줄이기');
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('더보기')).toBeTruthy();
});

it('leaves an opened text open where there is no word to close it', () => {
  open('');
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

it('does not cut through an emoji', () => {
  // The emoji takes two UTF-16 units, and a cut between them would leave a broken character; the
  // expected text drops it whole.
  const firstLine = '개업 축하🎉 모두 고맙습니다';
  render(<ReadMoreText>{`${firstLine}또 오세요`}</ReadMoreText>);
  const copy = screen.getAllByText(/개업/, { includeHiddenElements: true })[0]!;
  fireEvent(copy, 'textLayout', { nativeEvent: { lines: [{ text: firstLine }, { text: '또 오세요' }] } });
  expect(screen.getByText('개업 축하...more')).toBeTruthy();
});
