/**
 * One life of the root. A host may take the root down at each hand-off and mount it anew when the user returns. The
 * scenes are then drawn only once it is known that they are still this user's, and they hear of this return as of any
 * other.
 */
import { useEffect, useId, useState, useSyncExternalStore, type ReactNode } from 'react';
import { announceReturn, checkReturnsWith, listenToReturn } from '#/core/returnToApp';
import { allowEdgeSwipe, listenToHost, postToHost } from '#/platform/host';
import { startAfreshIfDue } from './freshStart';
import { putCardsAtRest } from './router/cards';
import { observable } from './router/observable';
import { openScenes } from './router/openScenes';

/** A host may mount the new root before it lets go of the old one. Only the newest draws the scenes. */
const newestVisit = observable<string | undefined>(undefined);
let drawings = 0;

checkReturnsWith(async () => drawings > 0 && !(await startAfreshIfDue()));

listenToHost((event) => {
  if (event === 'returnToApp') announceReturn();
});

export function HostVisit({ children }: { children: ReactNode }) {
  const visit = useId();
  const newest = useSyncExternalStore(newestVisit.subscribe, newestVisit.get);
  const [isFirst] = useState(newest === undefined);

  useEffect(() => {
    let isMounted = true;
    // The first start waits for nothing; it only notes who is signed in.
    if (isFirst) newestVisit.set(visit);
    void startAfreshIfDue().then(() => {
      if (isFirst || !isMounted) return;
      putCardsAtRest();
      newestVisit.set(visit);
    });
    return () => {
      isMounted = false;
    };
  }, [isFirst, visit]);

  return (newest ?? visit) === visit && <DrawnScenes isReturn={!isFirst}>{children}</DrawnScenes>;
}

/** The host's swipe from the edge leaves the whole app, which is right only from the first scene. */
const guardEdgeSwipe = () => allowEdgeSwipe(openScenes.get().length === 1);

/** Its effect comes after those of the scenes, which listen by then. */
function DrawnScenes({ isReturn, children }: { isReturn: boolean; children: ReactNode }) {
  useEffect(() => {
    drawings += 1;
    guardEdgeSwipe();
    const stops = [openScenes.subscribe(guardEdgeSwipe), listenToReturn(guardEdgeSwipe)];
    if (isReturn) announceReturn();
    postToHost({ name: 'ready' });
    return () => {
      drawings -= 1;
      for (const stop of stops) stop();
    };
  }, [isReturn]);
  return children;
}
