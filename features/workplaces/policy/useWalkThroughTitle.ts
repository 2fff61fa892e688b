import { useEffect } from 'react';
import { useOwnScene } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';

/** In the walkthrough the policy pages are one step, and share its title. */
export function useWalkThroughTitle({ walkThrough }: WalkThroughStepProps): void {
  const scene = useOwnScene();
  useEffect(() => {
    if (walkThrough) scene.refresh({ title: strings.storePolicy });
  }, [scene, walkThrough]);
}
