import { useEffect, useEffectEvent } from 'react';
import { useOwnScene, type OwnScene } from '#/core/ownScene';
import { listenToHost } from '#/platform/host';

export interface LinkedInstitution {
  kindType: 0 | 1;
  financeId: number;
}

const homes = new Set<OwnScene>();

/**
 * Hears from the host that the owner has signed in at an institution. Each press on the home tab opens another home;
 * the highest one answers, also while the screens that led to the host lie over it.
 */
export function useRegisterListEvent(onLinked: (institution: LinkedInstitution) => void): void {
  const scene = useOwnScene();
  const answer = useEffectEvent(onLinked);
  useEffect(() => {
    homes.add(scene);
    const stop = listenToHost((event, body) => {
      if (event !== 'costRegisterList' || !body || !scene.isOpen()) return;
      if ([...homes].some((home) => home.isOpen() && home.number > scene.number)) return;
      const { kindType, financeId } = body as LinkedInstitution;
      answer({ kindType, financeId });
    });
    return () => {
      homes.delete(scene);
      stop();
    };
  }, [scene]);
}
