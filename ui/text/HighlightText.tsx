import { StyleSheet, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { readMarkedWords } from './splitAtWords';
import { WordHighlighter } from './WordHighlighter';

interface HighlightTextProps extends Omit<TextProps, 'children'> {
  text: string;
  highlightStyle?: StyleProp<TextStyle>;
}

/** Where both styles name the same face, the highlighted words take it from the text around them. */
function withoutSharedFace(highlight: StyleProp<TextStyle>, around: StyleProp<TextStyle>): TextStyle {
  const own = StyleSheet.flatten(highlight) ?? {};
  const outer = StyleSheet.flatten(around) ?? {};
  if (own.fontFamily !== outer.fontFamily || own.fontWeight !== outer.fontWeight) return own;
  const { fontFamily: _family, fontWeight: _weight, ...rest } = own;
  return rest;
}

/** A text of the string table, whose words between "{{" and "}}" stand out. */
export function HighlightText({ text: markedText, style, highlightStyle, ...others }: HighlightTextProps) {
  const { text, words } = readMarkedWords(markedText);
  const highlight = withoutSharedFace(highlightStyle, style);
  return (
    <WordHighlighter
      lineBreakStrategyIOS="hangul-word"
      {...others}
      text={text}
      words={words}
      style={style}
      highlightStyle={highlight}
    />
  );
}
