/** One open scene: its navigation bar, and below it the screen or the tabs. */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { sceneTable } from '#/app/scenes/sceneTable';
import { OwnSceneContext } from '#/core/ownScene';
import { openScenes, type OpenScene } from './openScenes';
import { SceneBar } from './SceneBar';
import { SceneScreen } from './SceneScreen';
import { SceneTabs } from './SceneTabs';

/** The navigation library knows a scene by its number. While a closed scene slides out this keeps it at hand. */
export function SceneCard({ route }: { route: { key: string } }) {
  const [scene] = useState(() => openScenes.get().find(({ number }) => String(number) === route.key));
  return scene ? <SceneContent scene={scene} /> : null;
}

function SceneContent({ scene }: { scene: OpenScene }) {
  const { properties, tab, refreshes } = useSyncExternalStore(scene.content.subscribe, scene.content.get);
  const { bar } = sceneTable[scene.key];
  return (
    <OwnSceneContext value={scene}>
      <View style={styles.fill}>
        {bar && <SceneBar bar={bar} properties={properties} refreshes={refreshes} />}
        {tab ? (
          <SceneTabs container={scene.key} chosen={tab} onChoose={scene.chooseTab} properties={properties} />
        ) : (
          <SceneScreen sceneKey={scene.key} properties={properties} />
        )}
      </View>
    </OwnSceneContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
