/** The older home is steered by its opener through its properties: this says what a change of them asks for. */

/** Each is true until the home has dealt with it. */
export interface Triggers {
  update?: boolean;
  walkThrough?: boolean;
  walkThroughComplete?: boolean;
  titleChange?: boolean;
  willRefresh?: boolean;
  willDrawerOpen?: boolean;
}

export interface LegacyDashboardProps extends Triggers {
  storeId?: string;
  title: string;
  newDivision: string | number;
}

interface Situation {
  isDrawerOpen: boolean;
  isFirstLoading: boolean;
  /** Of the app's current workplace; empty without one. */
  currentStoreId: string;
}

export type Order = 'rename' | 'refreshDrawer' | 'openDrawer' | 'startLater' | 'update' | 'start' | 'endWalkThrough';

export function orderOf(
  now: LegacyDashboardProps,
  before: LegacyDashboardProps,
  situation: Situation,
): Order | undefined {
  const { isDrawerOpen, isFirstLoading, currentStoreId } = situation;
  const isSet = (trigger: keyof Triggers) => now[trigger] && !before[trigger];
  const hasMoved = now.storeId !== before.storeId;
  if (isSet('titleChange')) return 'rename';
  if (isSet('willRefresh')) return 'refreshDrawer';
  if (now.willDrawerOpen || !now.storeId || !currentStoreId) return 'openDrawer';
  if (isDrawerOpen && hasMoved) return 'startLater';
  if (isSet('update')) return 'update';
  if (!isDrawerOpen && (hasMoved || (isFirstLoading && currentStoreId === now.storeId))) return 'start';
  return isSet('walkThrough') ? 'endWalkThrough' : undefined;
}
