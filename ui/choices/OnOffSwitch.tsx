import { Platform, Switch, type SwitchProps } from 'react-native';
import { Palette } from '#/ui/theme';

const trackColor = { true: Palette.deepSkyBlue, false: Palette.cloudyGrey };
// Android and the browser would colour the thumb green; the browser has a property of its own for it.
const thumb = Platform.select({
  android: { thumbColor: Palette.white },
  web: { thumbColor: Palette.white, activeThumbColor: Palette.white },
});

/** The platform's switch in the app's colours. */
export function OnOffSwitch(properties: SwitchProps & { accessibilityLabel: string }) {
  return <Switch trackColor={trackColor} {...thumb} {...properties} />;
}
