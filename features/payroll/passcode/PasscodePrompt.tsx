import { StyleSheet, Text } from 'react-native';
import { Typography } from '#/ui/theme';
import { countSuffix } from './refusedLogin';

interface PasscodePromptProps {
  text: { title: string; description: string };
  count: number;
  color: string;
  /** The colour of the description after a wrong entry. */
  wrongColor?: string;
}

/** What is to be typed, or what was wrong with the last entry. */
export function PasscodePrompt({ text, count, color, wrongColor }: PasscodePromptProps) {
  const look = wrongColor ? { width: 297, color: wrongColor } : { width: 285, color };
  return (
    <>
      <Text accessibilityRole="header" style={[styles.title, { color }]}>
        {text.title}
      </Text>
      <Text accessibilityLiveRegion="polite" style={[styles.description, look]}>
        {text.description + countSuffix(count)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography['font-30'], textAlign: 'center' },
  description: { ...Typography.body1, minHeight: 81, marginTop: 12, textAlign: 'center' },
});
