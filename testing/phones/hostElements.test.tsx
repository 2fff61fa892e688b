/*
 * Checks on small drawn trees that faults are found through components, and that hidden parts are
 * left out with all they hold.
 */
import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text, View } from 'react-native';
import { drawingFaults, textsOf, uncoveredElements } from './hostElements';

/**
 * For 0 the `&&` gives the number itself, which React draws as the bare text "0"; for 5 it gives a
 * proper <Text>.
 */
const Amount = ({ won }: { won: number }) => won && <Text>{won}원</Text>;

test('finds what a browser draws and a phone cannot, also when a component gives it', () => {
  const { UNSAFE_root } = render(
    <View>
      <Amount won={5} />
      <Amount won={0} />
      {createElement('div')}
    </View>,
  );
  expect(drawingFaults(UNSAFE_root)).toEqual([
    'draws "0" in a <View>, outside <Text>',
    "draws the browser's element <div>",
  ]);
});

test('reads only what no other scene covers', () => {
  const { UNSAFE_root } = render(
    <View>
      <View aria-hidden>
        <Amount won={1} />
      </View>
      <Amount won={2} />
    </View>,
  );
  expect(uncoveredElements(UNSAFE_root).flatMap(textsOf)).toEqual(['2원']);
});
