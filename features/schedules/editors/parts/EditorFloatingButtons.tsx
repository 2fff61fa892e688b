/*
 * Draws a delete button and a create button that widens to offer work or time off. The open state
 * belongs to the parent: a press calls toggleEditorBtn, and the changed craBtnSpread then starts
 * the animation, brings in the choices and swaps the picture. A choice reports its kind through
 * onPressCreate and does not fold the button itself.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { Halo, RoundShadow } from './Halo';

interface EditorFloatingButtonsProps {
  /** The create button shows its choices. */
  craBtnSpread: boolean;
  offersTimeOff?: boolean;
  toggleEditorBtn: () => void;
  /** With true for work, with false for time off. */
  onPressCreate: (isScheduleType: boolean) => void;
  onPressDelete: () => void;
}

const size = 50;
/**
 * Leaves 190 - 50 = 140 for the choices; with both shown and the divider of 1 between them, each
 * gets 69.5.
 */
const spreadWidth = 190;
const boxShadow = '0 2px 6px rgba(0, 0, 0, 0.25)';

/** What can be done with the selected cells. The create button pushes the other aside as it spreads. */
export function EditorFloatingButtons({
  craBtnSpread,
  offersTimeOff = true,
  toggleEditorBtn,
  onPressCreate,
  onPressDelete,
}: EditorFloatingButtonsProps) {
  // Made once by the initializer and kept across renders, so a new render does not throw the width
  // back to 50.
  const [craBtnWidth] = useState(() => new Animated.Value(size));
  useEffect(() => {
    const toValue = craBtnSpread ? spreadWidth : size;
    // Width is a layout property, which the native driver cannot animate. The clamping ends the
    // spring at its target instead of letting the button swing past it.
    const spring = Animated.spring(craBtnWidth, { toValue, overshootClamping: true, useNativeDriver: false });
    spring.start();
    // When the button is toggled again in mid-movement, the old spring stops first, and the next
    // one sets out from the width reached.
    return () => spring.stop();
  }, [craBtnSpread, craBtnWidth]);

  return (
    <View style={styles.buttons}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.delete}
        onPress={() => onPressDelete()}
        style={[styles.round, styles.delete]}
      >
        <RoundShadow boxShadow={boxShadow} pulses={craBtnSpread} />
        <Image source={ImageAssets.btn_trash_white} />
        <Halo of="delete" shape="round" />
      </TouchableOpacity>
      <Animated.View style={[styles.create, { width: craBtnWidth }]}>
        {craBtnSpread && (
          <View style={styles.choices}>
            <Choice text={strings.work} isWork onPress={() => onPressCreate(true)} />
            {offersTimeOff && <View style={styles.divider} />}
            {offersTimeOff && <Choice text={strings.dayOff} onPress={() => onPressCreate(false)} />}
          </View>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={strings.create}
          aria-expanded={craBtnSpread}
          onPress={() => toggleEditorBtn()}
          style={styles.round}
        >
          <Image
            source={craBtnSpread ? ImageAssets.btn_navi_closed : ImageAssets.btn_create_white}
            tintColor={Palette.white}
          />
          {!craBtnSpread && <Halo of="create" shape="round" />}
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
}

/**
 * The work choice alone carries a Halo; the create button drops its own while spread, so the two
 * are not marked at once.
 */
function Choice({ text, isWork = false, onPress }: { text: string; isWork?: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.choice}>
      <Text numberOfLines={1} style={styles.choiceText}>
        {text}
      </Text>
      {isWork && <Halo of="work" shape="round" />}
    </TouchableOpacity>
  );
}

/**
 * The row is anchored at its right end, so it grows to the left: from 50 + 10 + 50 = 110 to 250,
 * which moves the delete button aside by 140.
 */
const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: 110, bottom: 20, flexDirection: 'row', gap: 10 },
  round: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  delete: { borderRadius: size / 2, backgroundColor: '#484f59' },
  create: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    borderRadius: size / 2,
    boxShadow,
    backgroundColor: Palette.deepSkyBlue,
  },
  choices: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size / 2,
    backgroundColor: Palette.white,
  },
  choice: { flex: 1, height: size, justifyContent: 'center' },
  choiceText: { ...Typography['font-16'], color: Palette.dark, textAlign: 'center' },
  divider: { width: 1, height: 18, backgroundColor: Palette.lightPeriwinkle },
});
