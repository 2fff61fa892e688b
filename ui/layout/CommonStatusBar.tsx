import { StatusBar } from 'react-native';

/** Looks of the system's status bar. The background shows on Android. */
export const CommonStatusBar = {
  Dark: () => <StatusBar backgroundColor="#ffffff" barStyle="dark-content" />,
  Light: () => <StatusBar backgroundColor="#000000" barStyle="light-content" />,
  Modal: () => <StatusBar backgroundColor="#04041566" barStyle="light-content" />,
  Spinner: ({ isSpinner = true }: { isSpinner?: boolean }) => (
    <StatusBar backgroundColor="#ffffff" barStyle={isSpinner ? 'light-content' : 'dark-content'} />
  ),
};
