import { useEffect, useState } from 'react';
import { useOwnScene, type OwnScene } from '#/core/ownScene';
import { thisMonthIndex } from './samples';

interface TabChoices {
  periodIndex: number;
  chartIndex: number;
  /** 0 while all runs are folded. */
  expandedId: number;
}

const firstChoices: TabChoices = { periodIndex: 0, chartIndex: thisMonthIndex, expandedId: 0 };
const choicesByScene = new WeakMap<OwnScene, TabChoices>();

/** Kept with the scene: a run's first step is the host's, which may mount every screen anew when the user returns. */
export function useTabChoices() {
  const scene = useOwnScene();
  const [choices, setChoices] = useState(() => choicesByScene.get(scene) ?? firstChoices);
  useEffect(() => void choicesByScene.set(scene, choices), [scene, choices]);
  return [choices, setChoices] as const;
}
