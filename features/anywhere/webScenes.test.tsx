/*
 * Renders three scenes that show web pages and checks that their content stays clear of the
 * phone's bottom bar and of an open keyboard.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { SafeAreaView } from 'react-native-safe-area-context';
import { renderScene } from '#/testing/scene';
import { PostcodeSearchScreen } from './daumPostcode/PostcodeSearchScreen';
import { SupportWebScreen } from './supportWeb/SupportWebScreen';
import { WebPageScreen } from './web/WebPageScreen';

test.each([
  ['help', <SupportWebScreen key="help" />],
  ['postcode', <PostcodeSearchScreen key="postcode" />],
  ['any', <WebPageScreen key="any" uri="https://site.test" naviTitle="" />],
])("the %s page ends above the phone's own bar, and above the keyboard", async (_name, scene) => {
  // Stands for an open keyboard 300 points high, set before rendering so that the first layout
  // already has it.
  jest.mocked(useKeyboardState).mockReturnValue(300);
  await renderScene(scene);
  // Styles may be nested arrays, so each is flattened before its padding is read. One view with
  // the right padding is enough.
  const paddings = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom);
  // Of the keyboard's height the bar's 34 points are kept clear already.
  expect(paddings).toContain(266);
  // The bottom edge is what keeps the bar's own height clear.
  expect(screen.UNSAFE_getByType(SafeAreaView).props.edges).toContain('bottom');
});
