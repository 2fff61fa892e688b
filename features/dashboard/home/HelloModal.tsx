/*
 * Shows two pictures in a modal, with a confirm button under them; the parent decides when it
 * opens and closes.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';

/** Greets the owner of a new workplace. Only its button leads on. */
export function HelloModal({ isVisible, onConfirm }: { isVisible: boolean; onConfirm: () => void }) {
  // The pictures and their padding add up to a height of 555, so they scroll on a short screen
  // while the button, outside the scroll view, stays in reach.
  return (
    <BaseModal isVisible={isVisible}>
      <ScrollView contentContainerStyle={styles.pictures}>
        <Image source={ImageAssets.speechBalloon} style={styles.balloon} />
        <Image source={ImageAssets.helloKelvo} resizeMode="contain" style={styles.greeting} />
      </ScrollView>
      <BottomButton text={strings.confirm} onPress={onConfirm} />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  pictures: { alignItems: 'center', paddingVertical: 20 },
  balloon: { width: 275, height: 243 },
  greeting: { width: 200, height: 272 },
});
