import type { ReactNode } from 'react';
import { Screen } from '#/ui/layout/Screen';
import { SalesHeader } from './SalesHeader';
import { SalesTabBar } from './SalesTabBar';

/** A tab of the sales module between the header and the tab bar. */
export function SalesTabScreen({ selectIndex, children }: { selectIndex: number; children: ReactNode }) {
  return (
    <Screen header={<SalesHeader selectIndex={selectIndex} />}>
      {children}
      <SalesTabBar selectIndex={selectIndex} />
    </Screen>
  );
}
