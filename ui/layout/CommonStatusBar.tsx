import { StatusBar } from 'react-native';
import { Palette } from '#/ui/theme';

/** Looks of the system's status bar: `Dark` wherever a scene draws no other. The background shows up to Android 14. */
export const CommonStatusBar = {
  Dark: () => <StatusBar backgroundColor={Palette.white} barStyle="dark-content" />,
  Light: () => <StatusBar backgroundColor={Palette.black} barStyle="light-content" />,
  Modal: () => <StatusBar backgroundColor="#04041566" barStyle="light-content" />,
  Spinner: ({ isSpinner = true }: { isSpinner?: boolean }) => (
    <StatusBar backgroundColor={Palette.white} barStyle={isSpinner ? 'light-content' : 'dark-content'} />
  ),
};
