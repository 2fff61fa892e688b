import type { SharedWorld } from '../../data/world';
import { createContracts, type Contracts } from './contracts';

export interface StaffData extends Contracts {
  /** The insurance reports that have gone out, oldest first. */
  faxedReports: { storeId: number; userId: number; kind: 'acquisition' | 'loss'; date: string }[];
}

export function createStaffData(shared: SharedWorld): StaffData {
  return { ...createContracts(shared), faxedReports: [] };
}
