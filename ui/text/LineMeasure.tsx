import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

export interface LineMeasureProps {
  text: string;
  style?: StyleProp<TextStyle>;
  numberOfLines: number;
  /** How many characters those lines hold when the text has more lines, else nothing. Called once. */
  onMeasured: (length: number | undefined) => void;
}

/** An unseen copy of a text that tells where its first lines end. */
export function LineMeasure({ text, style, numberOfLines, onMeasured }: LineMeasureProps) {
  return (
    <Text
      accessible={false}
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
      onTextLayout={({ nativeEvent: { lines } }) => {
        const first = lines.slice(0, numberOfLines).map((line) => line.text);
        onMeasured(lines.length > numberOfLines ? first.join('').length : undefined);
      }}
      style={[style, styles.copy]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  copy: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
