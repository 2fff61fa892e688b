/*
 * Fetches a scene's screen through the scene table and draws a spinner, the screen or the failure
 * page. A fetched screen goes into a map shared by all scenes, so that a later mount starts with
 * it.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { sceneTable } from '#/app/scenes/sceneTable';
import type { AnyProperties, SceneKey } from '#/core/scenes';
import { Palette } from '#/ui/theme';
import { SceneNotLoaded } from './SceneNotLoaded';

type Screen = ComponentType<AnyProperties>;
type LoadScreen = () => Promise<Screen>;

interface SceneScreenProps {
  sceneKey: SceneKey;
  properties: AnyProperties;
}

export function SceneScreen({ sceneKey, properties }: SceneScreenProps) {
  // This function is also the key in `loadedScreens`, so the table has to give the same one each
  // time.
  const load = sceneTable[sceneKey].screen as LoadScreen;
  return <LoadedScreen load={load} properties={properties} />;
}

/** Screens whose code is here already: they show without a wait. */
const loadedScreens = new Map<LoadScreen, Screen>();

function LoadedScreen({ load, properties }: { load: LoadScreen; properties: AnyProperties }) {
  // The component sits in an object because React would call a bare function given to the setter.
  const [{ Screen, hasFailed }, setProgress] = useState<{ Screen?: Screen; hasFailed?: boolean }>(() => ({
    Screen: loadedScreens.get(load),
  }));
  // A retry empties the progress, which makes this true again and so restarts the effect.
  const isMissing = !Screen && !hasFailed;

  useEffect(() => {
    if (!isMissing) return;
    let isOpen = true;
    load().then(
      (loaded) => {
        // Kept even if the scene has closed meanwhile; only the state is left alone then.
        loadedScreens.set(load, loaded);
        if (isOpen) setProgress({ Screen: loaded });
      },
      () => isOpen && setProgress({ hasFailed: true }),
    );
    return () => {
      isOpen = false;
    };
  }, [load, isMissing]);

  if (Screen) return <Screen {...properties} />;
  if (hasFailed) return <SceneNotLoaded onRetry={() => setProgress({})} />;
  return <ActivityIndicator color={Palette.deepSkyBlue} style={styles.spinner} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
