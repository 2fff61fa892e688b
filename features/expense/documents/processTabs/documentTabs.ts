/** Where the document lists are shown, and what they are told there. */
import type { SceneKey } from '#/core/scenes';

const showingScenes = {
  ProcessDetailTab: 'costProcessDetail',
  closedBusinessConfirm: 'closedBusinessConfirm',
  matchingDoc: 'matchingDoc',
  // The matching screen, opened for a bank entry.
  unclassifiedHistory: 'matchingDoc',
} as const satisfies Record<string, SceneKey>;

export type DocumentListRoute = keyof typeof showingScenes;

/** The scene to which a flow that began in the lists comes back. */
export const sceneShowing = (route: DocumentListRoute) => showingScenes[route];

/** Rows are chosen, not opened. */
export const isMatchingRoute = (route: DocumentListRoute) => sceneShowing(route) === 'matchingDoc';

export interface DocumentTabProps {
  route: DocumentListRoute;
  /** Each change reloads the list. */
  refreshKey?: unknown;
  /** Only one document can be chosen. */
  isFirstProcess?: boolean;
  selectedItems: readonly number[];
  /** Gets the documents that are chosen after a press. */
  onPressDocument: (documentIds: number[]) => void;
}
