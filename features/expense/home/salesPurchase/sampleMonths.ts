/*
 * Supplies five months of made-up figures, oldest first, because the chart reads them by position
 * and uses the first just for comparison.
 */
import type { MonthlyOperatingStat, Tally } from '../../service/home';

/**
 * Both parts of each tally are this one object, so changing it in place would change them all.
 */
const part = { size: 1, amount: 1000 };
const tally = (size: number, amount: number): Tally => ({ size, amount, taxInvoice: part, card: part });

/** Drawn while the workplace has no months of its own. */
export const sampleMonths: MonthlyOperatingStat[] = [
  { yearMonth: '2023-11', revenue: tally(8, 447_400), purchase: tally(8, 113_500), uncollected: tally(3, 37_400) },
  { yearMonth: '2023-12', revenue: tally(8, 447_400), purchase: tally(8, 113_500), uncollected: tally(3, 37_400) },
  { yearMonth: '2024-01', revenue: tally(9, 296_300), purchase: tally(8, 441_300), uncollected: tally(3, 176_600) },
  { yearMonth: '2024-02', revenue: tally(8, 1_252_340), purchase: tally(8, 3_378_430), uncollected: tally(0, 0) },
  { yearMonth: '2024-03', revenue: tally(15, 2_972_800), purchase: tally(0, 0), uncollected: tally(3, 361_500) },
];
