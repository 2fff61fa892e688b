/*
 * Joins the three payroll groups. Should a key occur twice, the later spread would win.
 */
import type { payrollScenes } from '#/app/scenes/payrollScenes';
import type { TourRows } from '../tourRow';
import { payrollServiceTour } from './payrollServiceTour';
import { payRunTour } from './payRunTour';
import { withholdingTour } from './withholdingTour';

export const payrollTour: TourRows<typeof payrollScenes> = { ...payRunTour, ...withholdingTour, ...payrollServiceTour };
