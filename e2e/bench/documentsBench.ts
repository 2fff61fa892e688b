import { documentWritingBench } from './documentWritingBench';
import type { Measurement } from './measure';

export const documentsBench: Measurement[] = [...documentWritingBench];
