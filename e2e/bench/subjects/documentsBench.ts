/*
 * Joins the measurements of document lists and of document writing, lists first.
 */
import type { Measurement } from '../measure';
import { documentListsBench } from './documentListsBench';
import { documentWritingBench } from './documentWritingBench';

export const documentsBench: Measurement[] = [...documentListsBench, ...documentWritingBench];
