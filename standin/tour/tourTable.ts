/**
 * The tour: how each scene is reached. The checks in the browser and for both phones follow it, and the screenshots.
 */
import type { SceneKey } from '#/core/scenes';
import { anywhereTour } from './rows/anywhereTour';
import { attendanceTour } from './rows/attendanceTour';
import { dashboardTour } from './rows/dashboardTour';
import { documentsTour } from './rows/documentsTour';
import { expenseTour } from './rows/expenseTour';
import { payrollTour } from './rows/payrollTour';
import { salesTour } from './rows/salesTour';
import { schedulesTour } from './rows/schedulesTour';
import { staffTour } from './rows/staffTour';
import { timelineTour } from './rows/timelineTour';
import { workplacesTour } from './rows/workplacesTour';
import type { StopName } from './stop';
import type { AnyTourRow } from './tourRow';

const features = {
  anywhere: anywhereTour,
  attendance: attendanceTour,
  dashboard: dashboardTour,
  documents: documentsTour,
  expense: expenseTour,
  payroll: payrollTour,
  sales: salesTour,
  schedules: schedulesTour,
  staff: staffTour,
  timeline: timelineTour,
  workplaces: workplacesTour,
};

export type Feature = keyof typeof features;

export interface TourStop {
  name: StopName;
  key: SceneKey;
  feature: Feature;
  row: AnyTourRow;
}

function stopsOf(feature: Feature, key: SceneKey, { variants = {}, ...row }: AnyTourRow): TourStop[] {
  const others = Object.entries(variants).map(([variant, changes]): TourStop => ({
    name: `${key}:${variant}`,
    key,
    feature,
    row: { ...row, ...changes },
  }));
  return [{ name: key, key, feature, row }, ...others];
}

export const tourStops: TourStop[] = Object.entries(features).flatMap(([feature, rows]) =>
  Object.entries(rows).flatMap(([key, row]) => stopsOf(feature as Feature, key as SceneKey, row as AnyTourRow)),
);

/** The stops that the words name: a feature, a scene with its variants, or one variant. Without words, all. */
export function chooseStops(words: readonly string[]): TourStop[] {
  // A word that is both a feature and a scene means the feature; "dashboard:" is the scene alone.
  const fits = (word: string, { name, key, feature }: TourStop) =>
    word in features ? word === feature : [name, key, `${name}:`].includes(word);
  const unknown = words.find((word) => !(word in features) && !tourStops.some((stop) => fits(word, stop)));
  if (unknown)
    throw new Error(`"${unknown}" has no row in the tour, and is none of ${Object.keys(features).join(', ')}`);
  return tourStops.filter((stop) => words.length === 0 || words.some((word) => fits(word, stop)));
}
