/*
 * Moves one scene's card between its place and the edge of the window. The `motion` set in the
 * list of cards starts a slide of `distance`, and the end of that slide calls `settle`, which
 * drops the card or lays it to rest. The scene's content is drawn inside and can learn from
 * context which scene it belongs to and whether that is on top.
 */
import { useEffect } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { sceneTable } from '#/app/scenes/sceneTable';
import { IsOnTopContext, OwnSceneContext } from '#/core/ownScene';
import { wantsLessMotion } from '#/platform/motion';
import { outOfSight } from '#/platform/outOfSight';
import { CoverableView } from '#/ui/layers/CoverableView';
import { Palette } from '#/ui/theme';
import { settle, type Card } from './cards';
import { SceneContent } from './SceneContent';

/** In milliseconds. */
export const slideTime = 400;

interface SceneCardProps {
  card: Card;
  /**
   * True for the highest open scene. A closed card sliding out above it is not on top, and lets
   * touches through.
   */
  isOnTop: boolean;
  /** Lies under a card at rest: stays as it is, and is not drawn. */
  isCovered: boolean;
}

/** One scene on its way in, in place, or on its way out: from the right, or from below when it lies over everything. */
export function SceneCard({ card, isOnTop, isCovered }: SceneCardProps) {
  const { scene, distance, motion } = card;
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    if (!motion) return;
    const slide = Animated.timing(distance, {
      toValue: motion === 'in' ? 0 : 1,
      duration: wantsLessMotion() ? 0 : slideTime,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    // `finished` is false when the cleanup stops a slide, as when 'in' turns into 'out' halfway;
    // settling then would end the new motion too early. A slide of no duration settles too, so
    // closed cards still go away.
    slide.start(({ finished }) => finished && settle(scene));
    // `distance` keeps the value it has reached, and the next slide goes on from there.
    return () => slide.stop();
  }, [motion, distance, scene]);

  // At a distance of 0.25 and a length of 400 the card is 100 away from its place.
  const away = (length: number) => distance.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  const slide = sceneTable[scene.key].isModal ? { translateY: away(height) } : { translateX: away(width) };
  return (
    <Animated.View
      style={[
        styles.card,
        motion && styles.moving,
        !isOnTop && styles.untouchable,
        isCovered && outOfSight,
        { transform: [slide] },
      ]}
    >
      <CoverableView isCovered={!isOnTop} isEntered={isOnTop && !motion} style={styles.content}>
        <OwnSceneContext value={scene}>
          <IsOnTopContext value={isOnTop}>
            <SceneContent scene={scene} />
          </IsOnTopContext>
        </OwnSceneContext>
      </CoverableView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', inset: 0, backgroundColor: Palette.background },
  content: { flex: 1 },
  moving: { boxShadow: '0 0 12px rgba(0, 0, 0, 0.16)' },
  untouchable: { pointerEvents: 'none' },
});
