import type { SharedWorld, World } from '../../data/world';
import { createPolicies, type Policies } from './policies';

type Step = 'step1' | 'step2' | 'step3' | 'step4';

export interface WorkplaceData extends Policies {
  /** By workplace id: set-up steps that have left no other trace, such as a beacon that is still on its way. */
  doneSteps: Record<string, Partial<Record<Step, boolean>>>;
  /** By workplace id: the last request for the payroll service. */
  leadForms: Record<string, object>;
}

export function createWorkplaceData(_shared: SharedWorld): WorkplaceData {
  return { ...createPolicies(), doneSteps: {}, leadForms: {} };
}

export function markStepDone({ setUp }: World, storeId: number, step: Step): void {
  setUp.doneSteps[storeId] = { ...setUp.doneSteps[storeId], [step]: true };
}
