/*
 * Draws a bordered box with an icon, a title and a body, and a small tip on its upper edge. The
 * body is a list of runs, plain or with a look, set inside one text so that they flow as a single
 * paragraph.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import type { Note } from './notes';

/** Explains the control above it, to which it points. */
export function NoteBox({ note: { title, body } }: { note: Note }) {
  return (
    <View style={styles.box}>
      <View style={styles.pointer} />
      <View style={styles.header}>
        <Image source={ImageAssets.icInfo} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text style={styles.body}>
        {body.map((run, index) =>
          typeof run === 'string' ? (
            run
          ) : (
            <Text key={index} style={styles[run.look]}>
              {run.text}
            </Text>
          ),
        )}
      </Text>
    </View>
  );
}

/**
 * The pointer is a square turned by 45 degrees: its top and left borders become the two sides of
 * the tip, and its white fill hides the box's border beneath. `blue` and `black` are reached
 * through a run's `look`.
 */
const styles = StyleSheet.create({
  box: { marginTop: 4, marginBottom: 6, padding: 12, borderWidth: 1, borderColor: Palette.themeColor, borderRadius: 4 },
  pointer: {
    position: 'absolute',
    top: -6,
    left: 22,
    width: 10,
    height: 10,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: Palette.themeColor,
    backgroundColor: Palette.white,
    transform: [{ rotate: '45deg' }],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  icon: { width: 32, height: 32 },
  title: { ...Typography.subtitle3, flex: 1, color: Palette.dark },
  body: { ...Typography.caption1, color: Palette.battleshipGrey },
  blue: { color: Palette.themeColor },
  black: { color: Palette.black },
});
