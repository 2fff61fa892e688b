/*
 * Draws a setup guide: a header with a progress ring, then one card for each step in the given
 * order. Everything comes from the owner, which also learns by index which card was pressed. Cards
 * of finished steps are faded and cannot be pressed.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { ProgressRing } from '#/ui/charts/ProgressRing';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * The title also serves as the card's React key, so no two steps of one box may share it.
 */
export interface SetupStep {
  title: string;
  description: string;
  isDone: boolean;
}

interface SetupProgressBoxProps {
  /** From 0 to 1. */
  progress: number;
  /**
   * The progress is not worked out from these, so the owner has to keep the two in agreement.
   */
  steps: readonly SetupStep[];
  /**
   * Counts from 0 while the badges count from 1: the card "STEP 3" reports 2. Only steps that are
   * not done report a press.
   */
  onPressStepCard: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** How far a module's workplace is set up, and the steps that it takes. */
export function SetupProgressBox({ progress, steps, onPressStepCard, style }: SetupProgressBoxProps) {
  return (
    <View style={[styles.box, style]}>
      <SetupProgressHeader progress={progress} />
      <View style={styles.steps}>
        {steps.map((step, index) => (
          <SetupStepCard
            key={step.title}
            {...step}
            badge={`STEP ${index + 1}`}
            onPress={() => onPressStepCard(index)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Both the visible text under the ring and the ring's label for a screen reader.
 */
const caption = '설정 진행률';

/**
 * The percentage is rounded to a whole number: 0.666 shows as 67%, and 0.995 or more already as
 * 100%. The picture is positioned absolutely in the corner and takes no room; it comes first so
 * that the ring and the texts are drawn over it.
 */
function SetupProgressHeader({ progress }: { progress: number }) {
  return (
    <>
      <Image source={ImageAssets.processImage} style={styles.picture} />
      <ProgressRing
        progress={progress}
        size={80}
        thickness={3}
        trackColor="lightgrey"
        isCounterClockwise
        accessibilityLabel={caption}
      >
        <Text style={styles.percent}>{`${Math.round(progress * 100)}%`}</Text>
      </ProgressRing>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.heading}>설정 도우미</Text>
      <Text style={styles.request}>아래 보이는 설정을 완료 해 주세요.</Text>
    </>
  );
}

/**
 * `isDone` decides everything that differs between the two kinds of card: whether it can be
 * pressed, its background, the text colour, and a check mark in place of the arrow.
 */
function SetupStepCard({ badge, title, description, isDone, onPress }: SetupStep & { badge: string; onPress(): void }) {
  // False for an open step, which React Native skips in a style array. It stands last in those
  // arrays because its colour has to win over that of the title and the description.
  const faded = isDone && styles.faded;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isDone}
      onPress={onPress}
      style={[styles.step, isDone && styles.doneStep]}
    >
      <StepBadge text={badge} isDone={isDone} />
      <View style={styles.texts}>
        <Text style={[styles.title, faded]}>{title}</Text>
        <Text style={[styles.description, faded]}>{description}</Text>
      </View>
      <Image
        source={isDone ? ImageAssets.checkOn : ImageAssets.iconArrowRight}
        resizeMode={isDone ? 'contain' : 'center'}
        style={styles.icon}
      />
    </TouchableOpacity>
  );
}

/**
 * Fades only the text of a finished step; the badge keeps its tinted background.
 */
function StepBadge({ text, isDone }: { text: string; isDone: boolean }) {
  return (
    <View style={styles.badge}>
      <Text style={[styles.badgeText, isDone && styles.faded]}>{text}</Text>
    </View>
  );
}

/**
 * `doneStep` and `faded` hold just the one colour they replace, so they only work when listed
 * after the style they change.
 */
const styles = StyleSheet.create({
  box: {
    padding: 16,
    paddingTop: 30,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    backgroundColor: Palette.white,
  },
  picture: { position: 'absolute', top: 0, right: 0, width: 120, height: 255 },
  percent: { fontFamily: nanumSquare.bold, fontSize: 18, color: Palette.deepSkyBlue },
  caption: { marginTop: 38, fontFamily: nanumSquare.regular, fontSize: 12, color: Palette.deepSkyBlue },
  heading: { marginVertical: 6, fontFamily: nanumSquare.bold, fontSize: 22, color: Palette.black },
  request: { fontFamily: nanumSquare.regular, fontSize: 13, color: '#87859a' },
  steps: { gap: 10, marginTop: 40 },
  step: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(246, 248, 251, 0.7)',
  },
  doneStep: { backgroundColor: '#f6f8fb' },
  badge: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 125, 255, 0.1)',
  },
  badgeText: { fontFamily: nanumSquare.bold, fontSize: 11, color: Palette.deepSkyBlue },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: nanumSquare.bold, fontSize: 14, color: Palette.black },
  description: { fontFamily: nanumSquare.regular, fontSize: 12, color: Palette.black },
  faded: { color: Palette.blueGrey },
  icon: { width: 20, height: 20 },
});
