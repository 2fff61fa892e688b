/** How wide the parts of a statistic's bar are. */
import type { BarSegment } from '#/ui/charts/GrowingSegments';
import { Palette } from '#/ui/theme';

export interface BarValues {
  /** A fraction of 1; but once `paidVac` or `addWork` is given, even as 0, all three are percentages. */
  progress?: number;
  paidVac?: number;
  addWork?: number;
}

/** The room at the bar's end for a unit text of this length. */
export function unitAllowance(unitString = ''): number {
  if (unitString.length === 0) return 0;
  if (unitString.length <= 3) return 50;
  return unitString.length <= 7 ? 76 : 90;
}

/** From left to right. A value beyond the scale is drawn beyond the track. */
export function barSegments({ progress, paidVac, addWork }: BarValues, color: string, track: number): BarSegment[] {
  const scale = [paidVac, addWork].some((value) => typeof value === 'number' && value >= 0) ? 100 : 1;
  const widthOf = (value = 0) => (Number.isFinite(value) && value > 0 ? (value / scale) * track : 0);
  const extras = [
    { color: Palette.deepSkyBlue, width: widthOf(paidVac) },
    { color: Palette.tealishGreen, width: widthOf(addWork) },
  ];
  return [{ color, width: widthOf(progress) }, ...extras.filter(({ width }) => width > 0)];
}
