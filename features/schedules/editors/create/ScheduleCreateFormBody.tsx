/*
 * Lays out the form's fields in two rows: kinds and repetition above, name and times below. It
 * keeps no state: the chosen kind, the times and the end date come in as props, and presses go out
 * through callbacks. The name box arrives ready made, so the body need not know whether a name is
 * typed or picked.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { TimeBox, type TimeBoxProps } from './formBoxes';
import type { Kind } from './formValues';

interface Repeat {
  /**
   * Null while nothing repeats, which decides between the two looks of RepeatControl.
   */
  endDate: string | null;
  onPress: () => void;
  onRemove?: () => void;
}

interface ScheduleCreateFormBodyProps extends TimeBoxProps {
  kinds: readonly Kind[];
  /**
   * A position in kinds, not an id, so the list must keep its order while the form is open.
   */
  kindIndex: number;
  onChooseKind: (index: number) => void;
  /** Without it nothing can be repeated. */
  repeat?: Repeat;
  nameBox: ReactNode;
  /** Lies over the form. */
  children?: ReactNode;
}

/**
 * The props not named here, time, openTime and onPressTime, are gathered in times and passed on to
 * TimeBox.
 */
export function ScheduleCreateFormBody({
  kinds,
  kindIndex,
  onChooseKind,
  repeat,
  nameBox,
  children,
  ...times
}: ScheduleCreateFormBodyProps) {
  return (
    <View style={styles.form}>
      <View style={styles.row}>
        <View accessibilityRole="radiogroup" style={styles.tabs}>
          {kinds.map(({ label }, index) => (
            <Pressable
              key={index}
              accessibilityRole="radio"
              aria-checked={index === kindIndex}
              onPress={() => onChooseKind(index)}
              style={[styles.tab, index === kindIndex && styles.chosenTab]}
            >
              <Text style={[styles.tabText, index === kindIndex && styles.chosenText]}>{label}</Text>
            </Pressable>
          ))}
        </View>
        {repeat && <RepeatControl {...repeat} />}
      </View>
      <View style={styles.row}>
        {nameBox}
        <TimeBox {...times} />
      </View>
      {children}
    </View>
  );
}

/**
 * Without an end date it is one button that opens the picker. With one, the text still opens the
 * picker to change the date, and a second button removes the repetition; it lies beside the first,
 * not inside it, so its press does not open the picker too.
 */
function RepeatControl({ endDate, onPress, onRemove }: Repeat) {
  return (
    <View style={styles.repeat}>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.repeatPart}>
        {!endDate && <Image source={ImageAssets.btn_refresh} style={styles.icon} />}
        <Text numberOfLines={1} style={styles.repeatText}>
          {endDate ? strings.formatString(strings.repeatedUntilYYYY_MM_DD, endDate) : strings.repeat}
        </Text>
      </Pressable>
      {endDate ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${strings.repeat} ${strings.delete}`}
          onPress={onRemove}
          style={styles.repeatPart}
        >
          <Image source={ImageAssets.btn_repeatClose} style={styles.icon} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * With a name box of 236 and a time box of 240, the second row asks for 44 + 236 + 15 + 240 + 10 =
 * 545 points. On a narrower window the time box gives way, as it is allowed to shrink.
 */
const styles = StyleSheet.create({
  form: { marginTop: 30, marginLeft: 44, gap: 15 },
  row: { flexDirection: 'row', gap: 15, paddingRight: 10 },
  tabs: { flexDirection: 'row', gap: 2 },
  tab: {
    minWidth: 85,
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: Palette.paleGreyFour,
  },
  chosenTab: { backgroundColor: Palette.themeColor },
  tabText: { ...Typography['font-14'], color: Palette.battleshipGrey, textAlign: 'center' },
  chosenText: { color: Palette.white },
  repeat: {
    minWidth: 96,
    height: 32,
    flexShrink: 1,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  repeatPart: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  icon: { width: 18, height: 18 },
  repeatText: { ...Typography['font-14'], flexShrink: 1, color: Palette.dark },
});
