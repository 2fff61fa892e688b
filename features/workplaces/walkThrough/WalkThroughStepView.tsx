/*
 * Fills a page with a single step: its number, title, text and picture, and the button that starts
 * it. It holds no state; the step comes from outside and selects the entry of `stepsObj`.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { MainButton } from '../MainButton';
import type { StepNumber } from './progress';
import { StepCapsule } from './StepCapsule';
import { stepsObj } from './stepsObj';

/** One step on a page of its own. */
export function WalkThroughStepView({ step, onStart }: { step: StepNumber; onStart: () => void }) {
  // Takes the longer `page` texts, while `button` is shared with the card.
  const { page, button } = stepsObj[`step${step}`];
  return (
    <View style={styles.page}>
      <StepCapsule
        step={step}
        color={Palette.white}
        backgroundColor={Palette.themeColor}
        borderColor={Palette.themeColor}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {strings[page.title]}
      </Text>
      <Text style={styles.text}>{strings[page.text]}</Text>
      <View style={styles.stage}>
        <Image source={ImageAssets[page.picture]} resizeMode="contain" style={styles.picture} />
      </View>
      <MainButton text={strings[button]} onPress={onStart} />
    </View>
  );
}

/**
 * The page and the stage both grow, so the picture takes the height left over and the button stays
 * at the bottom. The picture is 80 narrower than the portrait screen: 280 on one 360 wide.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 14, padding: 16 },
  title: { ...Typography['font-28-bold'], lineHeight: 38, color: Palette.dark },
  text: { ...Typography.body1, color: Palette.metallicBlue },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  picture: { width: DEVICE_SCREEN.PORTRAIT.width - 80, height: 280 },
});
