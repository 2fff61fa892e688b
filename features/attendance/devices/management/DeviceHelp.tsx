/*
 * Shows the questions and answers that fit the kind of device in use, looked up by text key in
 * `topics`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings, type TextKey } from '#/core/texts/strings';
import { HighlightText } from '#/ui/text/HighlightText';
import { Palette, Typography } from '#/ui/theme';
import type { DeviceKind } from '../deviceKinds';

/**
 * The `Record` over `DeviceKind` makes the compiler demand an entry for a newly added kind.
 */
const topics: Record<DeviceKind, [question: TextKey, answer: TextKey][]> = {
  wifi: [['deviceHelpQuestion1', 'deviceHelpAnswer2']],
  bluetooth: [
    ['deviceHelpQuestion1', 'deviceHelpAnswer2'],
    ['deviceHelpQuestion2', 'deviceHelpAnswer3'],
  ],
  beacon: [
    ['deviceHelpQuestion1', 'deviceHelpAnswer1'],
    ['deviceHelpQuestion2', 'deviceHelpAnswer4'],
  ],
};

export function DeviceHelp({ kind }: { kind: DeviceKind }) {
  // The question's key serves as React key, so a question may appear just once per kind. The
  // braces around "Q." mark the part that `HighlightText` gets `highlightStyle` for.
  return topics[kind].map(([question, answer]) => (
    <View key={question} style={styles.topic}>
      <HighlightText text={`{{Q.}} ${strings[question]}`} style={styles.question} highlightStyle={styles.mark} />
      <Text style={styles.answer}>{strings[answer]}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  topic: { gap: 6, marginTop: 28 },
  question: { ...Typography.subtitle3, color: Palette.dark },
  mark: { color: Palette.deepSkyBlue },
  answer: { ...Typography.body2, color: Palette.battleshipGrey },
});
