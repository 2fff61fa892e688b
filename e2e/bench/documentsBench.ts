/*
 * Joins two lists of measurements into one, the document lists first.
 */
import { documentListsBench } from './documentListsBench';
import { documentWritingBench } from './documentWritingBench';
import type { Measurement } from './measure';

export const documentsBench: Measurement[] = [...documentListsBench, ...documentWritingBench];
