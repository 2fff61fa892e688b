/*
 * Passes on the measurements of the expense home as a new list.
 */
import type { Measurement } from '../measure';
import { expenseHomeBench } from './expenseHomeBench';

export const expenseBench: Measurement[] = [...expenseHomeBench];
