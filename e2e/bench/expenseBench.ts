/*
 * Passes the expense home's measurements on in a new list.
 */
import { expenseHomeBench } from './expenseHomeBench';
import type { Measurement } from './measure';

export const expenseBench: Measurement[] = [...expenseHomeBench];
