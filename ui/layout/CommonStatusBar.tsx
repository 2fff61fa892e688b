import { StatusBar } from 'react-native';
import { Palette } from '#/ui/theme';

/**
 * The two looks of the system's status bar. A scene that draws neither has `Dark`. Android ignores the background
 * colour from version 15 on.
 */
export const CommonStatusBar = {
  Dark: () => <StatusBar backgroundColor={Palette.white} barStyle="dark-content" />,
  Light: () => <StatusBar backgroundColor={Palette.black} barStyle="light-content" />,
  Modal: () => <StatusBar backgroundColor="#04041566" barStyle="light-content" />,
  Spinner: ({ isSpinner = true }: { isSpinner?: boolean }) => (
    <StatusBar backgroundColor={Palette.white} barStyle={isSpinner ? 'light-content' : 'dark-content'} />
  ),
};
