/*
 * Subscribes to one scene's content and passes it on to the bar and to either the tabs or the
 * single screen.
 */
import { useSyncExternalStore } from 'react';
import { sceneTable } from '#/app/scenes/sceneTable';
import type { OpenScene } from './openScenes';
import { SceneBar } from './SceneBar';
import { SceneScreen } from './SceneScreen';
import { SceneTabs } from './SceneTabs';

/** The scene's navigation bar, and below it the screen or the tabs. */
export function SceneContent({ scene }: { scene: OpenScene }) {
  // `refresh` and `chooseTab` replace this object as a whole, and that is what brings about a new
  // render here.
  const { properties, tab, refreshes } = useSyncExternalStore(scene.content.subscribe, scene.content.get);
  const { bar } = sceneTable[scene.key];
  return (
    <>
      {bar && <SceneBar bar={bar} properties={properties} refreshes={refreshes} />}
      {tab ? (
        <SceneTabs container={scene.key} chosen={tab} onChoose={scene.chooseTab} properties={properties} />
      ) : (
        <SceneScreen sceneKey={scene.key} properties={properties} />
      )}
    </>
  );
}
