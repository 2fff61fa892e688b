/*
 * Draws one text as nested pieces: splitAtWords cuts it into runs, the highlighted ones become a
 * Text of their own, and the others stay plain strings in the outer style.
 */
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '#/ui/theme';
import { splitAtWords } from './splitAtWords';

interface WordHighlighterProps extends Omit<TextProps, 'children'> {
  text: string;
  words: readonly string[];
  /**
   * Without it the words look like the rest of the text.
   */
  highlightStyle?: StyleProp<TextStyle>;
}

/** A text in which every occurrence of the words stands out. */
export function WordHighlighter({ text, words, style, highlightStyle, ...others }: WordHighlighterProps) {
  return (
    <Text {...others} style={[styles.text, style]}>
      {splitAtWords(text, words).map((run, index) =>
        run.isHighlighted ? (
          <Text key={index} style={highlightStyle}>
            {run.text}
          </Text>
        ) : (
          run.text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { fontFamily } });
