/*
 * Holds the measures and styles that the cards of the expense home share. The three fragments
 * frame, panel and dot are spread into the named styles, so a change to one reaches all styles
 * built on it.
 */
import { StyleSheet } from 'react-native';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * Counted on both sides of a card, together with its two borders of 1: a screen 375 wide gives a
 * cardWidth of 333. That is worked out once, when the module loads.
 */
export const pageMargin = 20;
/** Inside a card's frame. */
export const cardWidth = DEVICE_SCREEN.PORTRAIT.width - 2 * pageMargin - 2;

const frame = { borderWidth: 1, borderColor: Palette.lightPeriwinkle, backgroundColor: Palette.white };
/**
 * Leaves out top and bottom, which the two panels below add. Without as const the position would
 * widen to string and no longer fit a style.
 */
const panel = { position: 'absolute', left: 0, right: 0, backgroundColor: 'rgba(255, 255, 255, 0.94)' } as const;
const dot = { width: 9, height: 9, borderRadius: 4.5 };

/**
 * The comparison keeps a minimum height of one line, so an empty text does not move what is below
 * it.
 */
export const ExpenseHomeCardStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: '#fafafa' },
  card: { ...frame, borderRadius: 3 },
  todayChartContainer: { ...frame, minHeight: 456 },
  settingProgressContainer: { minHeight: 554, marginBottom: 30 },
  costChartContainer: { ...frame, minHeight: 489, marginBottom: 30 },
  cardSalesContainer: { ...frame, minHeight: 384 },
  enabledCardColor: { backgroundColor: '#f6f8fb' },
  settingTopOpacity: { ...panel, top: 0 },
  settingBottomOpacity: { ...panel, bottom: 0 },
  dot: { ...dot, backgroundColor: Palette.black },
  inactiveDot: { ...dot, backgroundColor: '#d8d8d8' },
  summary: { paddingHorizontal: 20, paddingTop: 20, gap: 4 },
  title: { fontFamily: nanumSquare.bold, fontSize: 15, lineHeight: 20, color: Palette.black },
  resultPrice: { fontFamily: nanumSquare.bold, fontSize: 26, lineHeight: 32, color: Palette.black },
  chartPrice: { fontFamily: nanumSquare.bold, fontSize: 18 },
  comparison: { minHeight: 16, fontFamily: nanumSquare.regular, fontSize: 12, lineHeight: 16, color: Palette.black },
  note: { fontFamily: nanumSquare.regular, fontSize: 11, lineHeight: 14, color: Palette.brownGreyFive },
});
