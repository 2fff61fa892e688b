/** `npm run bench -- [subjects]`: measures what a user waits for, in the release web bundle. */
import '../../testing/clock';
import type { Browser } from 'playwright-core';
import { serveApp } from '../phone';
import { runCommand } from '../tour/lanes';
import { attendanceBench } from './subjects/attendanceBench';
import { dashboardBench } from './subjects/dashboardBench';
import { documentsBench } from './subjects/documentsBench';
import { expenseBench } from './subjects/expenseBench';
import { leftoversBench } from './subjects/leftoversBench';
import type { Figure, Measurement } from './measure';
import { partnersBench } from './subjects/partnersBench';
import { payrollBench } from './subjects/payrollBench';
import { salesBench } from './subjects/salesBench';
import { schedulesBench } from './subjects/schedulesBench';
import { routerBench, startBench } from './subjects/shellBench';
import { staffBench } from './subjects/staffBench';
import { timelineBench } from './subjects/timelineBench';
import { workplacesBench } from './subjects/workplacesBench';

/**
 * The keys are the names given on the command line. Without names, all subjects run in this order.
 */
const subjects: Record<string, Measurement[]> = {
  start: startBench,
  router: routerBench,
  workplaces: workplacesBench,
  staff: staffBench,
  attendance: attendanceBench,
  schedules: schedulesBench,
  payroll: payrollBench,
  dashboard: dashboardBench,
  timeline: timelineBench,
  sales: salesBench,
  expense: expenseBench,
  partners: partnersBench,
  documents: documentsBench,
  leftovers: leftoversBench,
};

/**
 * The ratio is the second value over the first. With 10, 16 and a limit of 1.5 it reads "ratio
 * 1.60 (wanted 1.5, MISSED)". The unrounded ratio is compared, and one that equals the limit
 * passes.
 */
function lineOf({ what, unit, first, second, limit }: Figure): string {
  const sides = [first, second].map(([label, value]) =>
    `${label}: ${value.toFixed(value < 10 ? 1 : 0)} ${unit}`.padEnd(22),
  );
  const ratio = second[1] / first[1];
  const verdict = limit === undefined ? '' : ` (wanted ${limit}${ratio > limit ? ', MISSED' : ''})`;
  return `${what.padEnd(58)} ${sides.join('')}ratio ${ratio.toFixed(2)}${verdict}`;
}

async function bench(browser: Browser): Promise<number> {
  const chosen = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(subjects);
  // Names are checked before the app is served, so a misspelt one stops the run before anything is
  // measured.
  if (!chosen.every((name) => name in subjects))
    throw new Error(`The subjects are ${Object.keys(subjects).join(', ')}`);
  const { address } = await serveApp();
  let faultCount = 0;
  for (const measure of chosen.flatMap((name) => subjects[name]!)) {
    // A measurement may give one figure or several; flattening treats both alike. Each is awaited
    // before the next begins, so they do not disturb each other's times.
    for (const figure of [await measure({ browser, address })].flat()) {
      const { remark = [], faults = [] } = figure;
      console.log([lineOf(figure), remark, faults.map((fault) => `FAIL ${fault}`)].flat().join('\n  '));
      // Only faults count towards the result of 1. The word MISSED in a line does not by itself
      // change it.
      faultCount += faults.length;
    }
  }
  return faultCount > 0 ? 1 : 0;
}

// With no browser settings of the tests' own, so that scripts run as on anybody's phone.
runCommand(bench, []);
