/*
 * Draws the walkthrough as a card: title, picture and texts of the first open step, then a row for
 * each step, then one button. What it shows comes from `stepsObj`, by keys made from the step
 * numbers, and is looked up among the app's texts and pictures. The rows only inform; the button
 * alone starts a step, and it is the current one.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { MainButton } from '../MainButton';
import type { Progress } from './progress';
import { StepCapsule } from './StepCapsule';
import { stepsObj } from './stepsObj';

/**
 * The border has the colour of the background, so a finished step shows no outline.
 */
const doneCapsule = { color: Palette.greyGrey4, backgroundColor: '#f2f2f2', borderColor: '#f2f2f2' };
/**
 * For each step that is still open, not just the current one: with steps 1 and 2 both open, both
 * rows look like this.
 */
const openCapsule = { color: Palette.themeColor, backgroundColor: Palette.white, borderColor: Palette.themeColor };

/** The current step, and below it all steps at a glance. */
export function WalkThroughCard({ progress, onStart }: { progress: Progress; onStart: () => void }) {
  // With `minStep` 2 this is the entry `step2`. Its `button` text appears twice, on the button and
  // in that step's row.
  const { card, button } = stepsObj[`step${progress.minStep}`];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={ImageAssets.invalidName} style={styles.icon} />
        <Text accessibilityRole="header" style={styles.title}>
          {strings[card.title]}
        </Text>
      </View>
      <Image source={ImageAssets[card.picture]} resizeMode="contain" style={styles.picture} />
      <Text style={styles.textTitle}>{strings[card.textTitle]}</Text>
      <Text style={styles.text}>{strings[card.text]}</Text>
      <View style={styles.separator} />
      {progress.steps.map(({ number, isDone }, index) => (
        <View key={index} style={styles.row}>
          <StepCapsule step={number} {...(isDone ? doneCapsule : openCapsule)} />
          <Text style={[styles.step, isDone && styles.doneStep]}>{strings[stepsObj[`step${number}`].button]}</Text>
        </View>
      ))}
      <MainButton text={strings[button]} onPress={onStart} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    margin: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 6,
    backgroundColor: Palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 23, height: 23 },
  title: { ...Typography.subtitle2, flex: 1, color: Palette.dark },
  picture: { width: '100%', height: 160 },
  textTitle: { ...Typography.subtitle2, textAlign: 'center', color: Palette.dark },
  text: { ...Typography.body2, textAlign: 'center', color: Palette.metallicBlue },
  separator: { height: 1, marginVertical: 4, backgroundColor: Palette.lightPeriwinkle },
  step: { ...Typography.body2, flex: 1, color: '#486079' },
  doneStep: { color: '#a1a1a1' },
  button: { marginTop: 8 },
});
