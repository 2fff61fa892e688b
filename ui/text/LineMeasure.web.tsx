/*
 * Finds how many characters fit in the first lines by laying out an unseen copy and asking the
 * browser where single characters stand. The effect measures after the copy is in the page and
 * reports the result to the caller.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { LineMeasureProps } from './LineMeasure';

/**
 * Shared by the copy's style and the limit below; the two must agree.
 */
const lineHeight = 20;

/** A browser tells no lines, but where each character stands. */
export function LineMeasure({ text, style, numberOfLines, onMeasured }: LineMeasureProps) {
  const copy = useRef<Text>(null);
  // Calls the latest `onMeasured` without making a new function a reason to measure again.
  const report = useEffectEvent(onMeasured);
  useEffect(() => {
    const element = copy.current as unknown as HTMLElement;
    report(findLineEnd(element, text.length, numberOfLines));
  }, [text, numberOfLines]);
  return (
    <Text ref={copy} aria-hidden style={[style, styles.copy]}>
      {text}
    </Text>
  );
}

/** The first character that stands below the lines, found by halving; nothing when the text ends in them. */
function findLineEnd(element: HTMLElement, length: number, numberOfLines: number): number | undefined {
  const limit = element.getBoundingClientRect().top + numberOfLines * lineHeight;
  const characters = element.firstChild;
  // One pixel of tolerance, for fractions in the layout.
  if (!characters || element.getBoundingClientRect().bottom <= limit + 1) return undefined;
  const isBelow = (index: number) => {
    const range = document.createRange();
    range.setStart(characters, index);
    range.setEnd(characters, index + 1);
    const { top, height } = range.getBoundingClientRect();
    return top + height / 2 > limit;
  };
  // `above` stays in the lines and `below` under them. With 10 characters and the seventh the
  // first below, the pair goes 0 and 9, 4 and 9, 4 and 6, 5 and 6; the answer 6 is also the count
  // that fits.
  let [above, below] = [0, length - 1];
  while (below - above > 1) {
    const middle = Math.floor((above + below) / 2);
    if (isBelow(middle)) below = middle;
    else above = middle;
  }
  return below;
}

const styles = StyleSheet.create({
  copy: { position: 'absolute', left: 0, right: 0, lineHeight, opacity: 0, pointerEvents: 'none' },
});
