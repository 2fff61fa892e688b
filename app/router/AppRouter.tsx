/** Draws the open scenes as cards that slide over one another, and connects them with the host and the back key. */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { sceneKeys } from '#/core/sceneKeys';
import { connectRouter, openScene, type SceneKey } from '#/core/scenes';
import * as backKey from '#/platform/backKey';
import { listenToHost, showOpenScenesToHost } from '#/platform/host';
import { cards } from './cards';
import { openSceneKeys, openScenes, sceneRouter } from './openScenes';
import { SceneCard, slideTime } from './SceneCard';
import { trackScene } from './tracking';

connectRouter(sceneRouter);
showOpenScenesToHost(openSceneKeys);
trackScene(sceneRouter.current());
EventTracker.track('onStateChange', { type: 'init', sceneName: sceneRouter.current() });

// Before any screen listens, so that each is asked before the router.
backKey.listen(() => {
  if (sceneRouter.current() === 'scheduleTutorial') return true;
  if (openScenes.get().length === 1) return false;
  sceneRouter.pop();
  return true;
});

// The host opens the scenes that no screen opens. It may be of another version and know others.
listenToHost((event, body) => {
  if (event !== 'openScene') return;
  const { key, props } = (body ?? {}) as { key: SceneKey; props?: Record<string, unknown> };
  if (sceneKeys.includes(key)) openScene(key, props);
});

export function AppRouter() {
  const lying = useSyncExternalStore(cards.subscribe, cards.get);
  const top = lying.map(({ isClosed }) => !isClosed).lastIndexOf(true);
  const highestAtRest = lying.map(({ motion }) => !motion).lastIndexOf(true);
  return (
    <View style={styles.fill}>
      {lying.map((card, index) => (
        <SceneCard key={card.scene.number} card={card} isOnTop={index === top} isCovered={index < highestAtRest} />
      ))}
      <TapShield key={`shield over ${lying[top]?.scene.number}`} />
    </View>
  );
}

/**
 * A scene takes touches once it stands still, after a slide or without one: else the second of two quick taps would press
 * whatever has come under the finger.
 */
function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), slideTime);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
