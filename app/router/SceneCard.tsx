import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { sceneTable } from '#/app/scenes/sceneTable';
import { OwnSceneContext } from '#/core/ownScene';
import { Palette } from '#/ui/theme';
import { settle, type Card } from './cards';
import type { OpenScene } from './openScenes';
import { SceneContent } from './SceneContent';
import { trackScene } from './tracking';

interface SceneCardProps {
  scene: OpenScene;
  motion: Card['motion'];
  isOnTop: boolean;
  /** Lies under a card at rest: stays as it is, and is not drawn. */
  isCovered: boolean;
}

/** One scene on its way in, in place, or on its way out: from the right, or from below when it lies over everything. */
export function SceneCard({ scene, motion, isOnTop, isCovered }: SceneCardProps) {
  const { width, height } = useWindowDimensions();
  const [distance] = useState(() => new Animated.Value(motion === 'in' ? 1 : 0));

  useEffect(() => {
    if (!motion) return;
    const slide = Animated.timing(distance, {
      toValue: motion === 'in' ? 0 : 1,
      duration: 400,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => {
      if (!finished) return;
      settle(scene);
      trackScene('');
    });
    return () => slide.stop();
  }, [motion, distance, scene]);

  const away = (length: number) => distance.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  const slide = sceneTable[scene.key].isModal ? { translateY: away(height) } : { translateX: away(width) };
  return (
    <Animated.View
      aria-hidden={!isOnTop}
      style={[
        styles.card,
        motion && styles.moving,
        !isOnTop && styles.untouchable,
        isCovered && styles.covered,
        { transform: [slide] },
      ]}
    >
      <OwnSceneContext value={scene}>
        <SceneContent scene={scene} />
      </OwnSceneContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', inset: 0, backgroundColor: Palette.background },
  moving: { boxShadow: '0 0 12px rgba(0, 0, 0, 0.16)' },
  untouchable: { pointerEvents: 'none' },
  covered: { display: 'none' },
});
