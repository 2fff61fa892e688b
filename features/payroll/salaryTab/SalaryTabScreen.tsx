import type { SceneProps } from '#/core/scenes';
import { SalaryTabView } from './SalaryTabView';
import { useSalaryTab } from './useSalaryTab';

declare module '#/core/scenes' {
  interface SceneProps {
    /** Without `isReal` the tab, and every screen that it opens, shows samples and sends nothing. */
    salaryTab: { isReal: boolean; needToUpdate?: boolean };
  }
}

/** The workplace's pay runs and what its staff cost; every step of a run is opened from here. */
export function SalaryTabScreen(properties: SceneProps['salaryTab']) {
  return <SalaryTabView {...useSalaryTab(properties)} />;
}
