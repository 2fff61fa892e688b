/** The app's one look: sizes, colours and text styles. */
import { Platform, StatusBar, type TextStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { THEME } from '#/core/configuration';

/**
 * Stands above the heights and presets because they are worked out while the module loads, and
 * both depend on it.
 */
const isIOS = Platform.OS === 'ios';

/** Height of the bar inside a safe area, and of a header that a screen draws up to the screen's edge. */
export const navBarHeightForSafeAreaView = isIOS ? 44 : 54;
/** Android too draws below its status bar. */
export const statusBarHeight = initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;
/**
 * With a top inset of 47 this is 91 on iOS; with one of 24 it is 78 on Android. It is worked out
 * once, so a later change of the insets does not reach it.
 */
export const navBarHeight = navBarHeightForSafeAreaView + statusBarHeight;

/**
 * These sizes are passed on through styleVariables under the same names with a "$", so a new value
 * here also reaches the style sheets that use those.
 */
export const containerML = 16;
export const containerMR = 16;
export const smallText = 12;
export const normalText = 14;
export const largeText = 18;
export const titleText = 24;
export const buttonHeight = 50;
export const buttonRadius = 3;
export const buttonFontSize = 16;
export const buttonBorderWidth = 0;

/**
 * Each key is also a modifier of StyledText and StyledView, which take it out of the properties
 * they pass on. A colour named like a real property of Text or View would therefore swallow that
 * property. Some names share a value, such as seaGreen-like doubles brownGreyFour and
 * zorvelBrownGreyFour, and changing one leaves the other.
 */
export const Palette = {
  white: '#ffffff',
  black: '#000000',
  border: 'rgba(0, 0, 0, 0.1)',
  deepSkyBlue: '#007dff',
  seaweed: '#14d762',
  noticeRed: '#f12752',
  tealishGreen: '#13d762',
  lightPeriwinkle: '#d9e0e8',
  turquoiseBlue: '#00c3c1',
  macaroniAndCheese: '#ffcb34',
  yellowishOrange: '#ff9a18',
  easterPurple: '#d977ff',
  paleRed: '#eb4f38',
  peach: '#ff9678',
  midnight: '#030c26',
  lightGreen: '#b9da91',
  sky: '#80beff',
  paleGrey: '#eff7ff',
  dark: '#171e26',
  offWhite: '#f9faf9',
  veryLightPink: '#efefef',
  blackTwo: '#1e1e1e',
  brownGrey: '#959595',
  brownGreyTwo: '#868686',
  whiteTwo: '#f7f7f7',
  babyBlue: '#a5d1ff',
  paleGreyTwo: '#ebf5ff',
  paleSkyBlue: '#c0dfff',
  brownishGrey: '#5c5c5c',
  paleGreyThree: '#f8fbff',
  veryLightBlue: '#e1eeff',
  brownGreyThree: '#9a9a9a',
  paleGreyFour: '#f5f6f7',
  brownGreyFour: '#898989',
  paleGreyFive: '#eff0f7',
  paleGreySix: '#f3f9ff',
  veryLightBlueTwo: '#e4f0fd',
  blackThree: '#363636',
  greyGrey7: '#f9f9f9',
  greyGrey4: '#b5b5b5',
  greyGrey6: '#eeeeee',
  greyblue: '#7c96b1',
  aliceBlue: '#e4f1fe',
  lightPeach: '#e0dfdf',
  darkGrey: '#131415',
  red: '#ff0000',
  metallicBlue: '#546f8c',
  cloudyGrey2: '#c1c5ce',
  black10: '#0000001a',
  whiteGrey: '#e7e9ef',
  blueGrey: '#aab2bd',
  blackZorvelTwo: '#141414',
  lemonSub: '#ffe024',
  orangeRed: '#ff3b30',
  paleLilac: '#dccff9',
  lightBlueGrey: '#d1d4d9',
  veryLightPinkFour: '#dcdcdc',
  veryLightPinkThree: '#d5d5d5',
  zorvelBrownGreyFour: '#898989',
  cloudyGrey: '#ccd0d9',
  blackFour: '#212121',
  brownGreyFive: '#7a7a7a',
  battleshipGrey: '#6e7883',
  veryLightThree: '#e3e8ee',
  deleteStaffColor: '#f12752',
  navBarBackgroundColor: '#ffffff',
  navBarBorderBottomColor: '#ffffff',
  themeColor: '#007dff',
  gray3: '#bfc3c9',
  gray6: '#5e6977',
  sch6: '#e32200',
  background: '#ffffff',
  mgr7: '#02557a',
  modalBackdrop: '#040415',
} as const;

/**
 * Follows the keys above, so a new colour becomes a modifier without further typing, and a removed
 * one fails to compile where it is still named.
 */
export type PaletteName = keyof typeof Palette;

/** The colour of the configured theme. */
export const themeColor = THEME === 'black' ? '#1a1919' : Palette.deepSkyBlue;

export const fontFamily = 'Apple SD Gothic Neo';

/** The face that comes with the app, for headers and the scenes of the workplace list. */
export const nanumSquare = { regular: 'NanumSquare_acR', bold: 'NanumSquare_acB' } as const;

/**
 * Each entry adds one style per size to Typography. Being const, the list also yields the Weight
 * type, so the two cannot drift apart.
 */
const weights = ['100', '200', '300', '400', 'normal', '500', '600', '700', 'bold', '800', '900'] as const;
type Weight = (typeof weights)[number];

/** The system face of Android has only two weights: this gives the nearer one. */
export function fontWeight(weight: Weight): Weight {
  if (isIOS || Platform.OS === 'web') return weight;
  // "bold" is compared by name because Number gives NaN for it. "normal" gives NaN too, which
  // fails the comparison and so ends as "normal". "500" becomes "normal" and "600" becomes "bold".
  return weight === 'bold' || Number(weight) >= 600 ? 'bold' : 'normal';
}

/**
 * The weight is settled for the platform here, once: a preset of "600" already holds "bold" on
 * Android.
 */
function preset(fontSize: number, lineHeight: number, weight: Weight): TextStyle {
  return { fontFamily, fontStyle: 'normal', letterSpacing: 0, fontSize, lineHeight, fontWeight: fontWeight(weight) };
}

/**
 * Modifiers merge in the order given, and these set a line height too: `h1 lineH-20` is size 28 on
 * a line of 20, but with `lineH-20 h1` the 36 of h1 wins.
 */
const namedPresets = {
  h1: preset(28, 36, '600'),
  h2: preset(24, 32, '600'),
  subtitle1: preset(18, 24, '600'),
  subtitle2: preset(16, 24, '600'),
  subtitle3: preset(14, 20, '600'),
  subtitle4: preset(12, 18, '600'),
  body1: preset(16, 24, 'normal'),
  body2: preset(14, 20, 'normal'),
  caption1: preset(12, 18, 'normal'),
  caption2: preset(10, 12, '600'),
};

/**
 * The type takes any number, but styles exist only for the whole sizes 1 to 99.
 */
export type TypographyName =
  keyof typeof namedPresets | `font-${number}` | `font-${number}-${Weight}` | `lineH-${number}`;

/**
 * Makes 13 styles for each of 99 sizes, 1287 in all: one plain, one line height and eleven
 * weights.
 */
function generatedPresets(): [string, TextStyle][] {
  const sizes = Array.from({ length: 99 }, (_, index) => index + 1);
  // The font styles set no line height and the lineH styles nothing else, so the two can be
  // combined in either order.
  return sizes.flatMap((size): [string, TextStyle][] => [
    [`font-${size}`, { fontFamily, fontWeight: 'normal', fontSize: size }],
    [`lineH-${size}`, { lineHeight: size }],
    ...weights.map((weight): [string, TextStyle] => [
      `font-${size}-${weight}`,
      { fontFamily, fontWeight: fontWeight(weight), fontSize: size },
    ]),
  ]);
}

/** Text styles by name: `font-14-500` is size 14 in weight 500, `lineH-20` a line height alone. */
export const Typography = { ...Object.fromEntries(generatedPresets()), ...namedPresets } as Readonly<
  Record<TypographyName, TextStyle>
>;

/** The theme under the names that style sheets know their variables by. */
export const styleVariables = {
  $theme: THEME,
  $themeColor: themeColor,
  $navBarBackgroundColor: Palette.navBarBackgroundColor,
  $navBarBorderBottomColor: Palette.navBarBorderBottomColor,
  $mgr7: Palette.mgr7,
  $sch6: Palette.sch6,
  $gray3: Palette.gray3,
  $gray6: Palette.gray6,
  $background: Palette.background,
  $containerPadding: 15,
  $navBarHeight: navBarHeight,
  $navBarHeightForSafeAreaView: navBarHeightForSafeAreaView,
  $statusBarHeight: statusBarHeight,
  $containerML: containerML,
  $containerMR: containerMR,
  $smallText: smallText,
  $normalText: normalText,
  $largeText: largeText,
  $titleText: titleText,
  $buttonHeight: buttonHeight,
  $buttonRadius: buttonRadius,
  $buttonFontSize: buttonFontSize,
  $buttonBorderWidth: buttonBorderWidth,
} as const;
