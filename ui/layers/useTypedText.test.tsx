/*
 * Types into a controlled field inside a popup and checks what React Native writes back into the
 * native field. The typed text goes from the faked native component through the real `TextInput`
 * to `Owner`, whose answer returns by way of `Layer` and the root.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from '#/ui/inputs/TextInput';
import { AppLayers } from './AppLayers';
import { Layer } from './Layer';

// The real component is needed, as it decides when text is written back; only the native field
// beneath it is replaced.
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => {
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  function Field({ ref, ...properties }: { ref: React.Ref<object> }) {
    useImperativeHandle(ref, () => ({ focus() {}, blur() {} }));
    return createElement('AndroidTextInput', properties);
  }
  // Jest lifts this call above the imports and lets the factory use outside variables only if
  // their names begin with `mock`.
  return { __esModule: true, default: Field, Commands: { setTextAndSelection: mockWrite } };
});
/** The app writes into the phone's field, which ends a syllable that is being composed. */
const mockWrite = jest.fn();

/** The popup's text lies with its owner, who takes capitals only as small letters, and no digits. */
function Owner() {
  const [text, setText] = useState('');
  // A digit ends the expression at `true`, so the state stays as it was.
  const take = (typed: string) => /\d/.test(typed) || setText(typed.toLowerCase());
  return (
    <Layer>
      <TextInput value={text} onChangeText={take} />
    </Layer>
  );
}

test('what is typed in a popup is written back only where its owner has changed or refused it', () => {
  render(
    <AppLayers>
      <Owner />
    </AppLayers>,
  );
  const field = () => screen.root.findByType('AndroidTextInput' as never);
  let eventCount = 0;
  const type = (text: string) => {
    mockWrite.mockClear();
    eventCount += 1;
    const selection = { start: text.length, end: text.length };
    const target = { setSelection: (place: number) => mockWrite(`caret at ${place}`) };
    act(() => void field().props.onChange({ target, nativeEvent: { text, eventCount, selection } }));
    expect(field().props.mostRecentEventCount).toBe(eventCount);
    // A written text is the third argument of its call; the caret's call has just one, so the
    // first is taken.
    return [field().props.text, mockWrite.mock.calls.map((call) => call[2] ?? call[0])];
  };
  expect(type('ㅎ')).toEqual(['ㅎ', []]);
  expect(type('하')).toEqual(['하', []]);
  expect(type('하A')).toEqual(['하a', ['하a', 'caret at 2']]);
  expect(type('하a1')).toEqual(['하a', ['하a', 'caret at 2']]);
});
