/*
 * Draws the visits as a smooth area chart, joining the caller's points with one fixed look.
 */
import { SmoothAreaChart, type AreaChartLook, type ChartPoint } from '#/ui/charts/SmoothAreaChart';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { Palette } from '#/ui/theme';

/**
 * Made once, outside the component, so that renders share the same object. A portrait width of 390
 * gives a chart of 364.
 */
const look: AreaChartLook = {
  // Inside the card's border.
  width: DEVICE_SCREEN.PORTRAIT.width - 26,
  line: [Palette.deepSkyBlue, Palette.deepSkyBlue],
  fill: [Palette.paleSkyBlue, Palette.white],
  marker: Palette.deepSkyBlue,
  numbers: Palette.blueGrey,
  duration: 1000,
};

/** The visits day by day. */
export function VisitChart(chart: { data: readonly ChartPoint[]; isShowPoint: boolean }) {
  return <SmoothAreaChart {...chart} look={look} />;
}
