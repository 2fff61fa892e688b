import { useState } from 'react';
import { Text, useWindowDimensions, type LayoutChangeEvent, type TextStyle } from 'react-native';

/** Two lines of the smaller type, enlarged this much by the phone's font setting, still fit into the bar. */
const largestLongScale = 1.2;

interface FittedTitleProps {
  text: string;
  style: TextStyle & { fontSize: number };
  /** Laid over `style` when the text does not fit on one line. */
  longStyle: TextStyle;
}

/** A title that takes a smaller type, and a second line if need be, rather than being cut. */
export function FittedTitle({ text, style, longStyle }: FittedTitleProps) {
  const { fontScale } = useWindowDimensions();
  // Never taken back: in the smaller type the text may fit on one line again.
  const [isLong, setIsLong] = useState(false);
  // Browsers report no lines. In any script one line is lower than twice its type, and two are higher.
  const noticeSecondLine = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height >= 2 * style.fontSize * fontScale) setIsLong(true);
  };
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      maxFontSizeMultiplier={isLong ? largestLongScale : undefined}
      onLayout={noticeSecondLine}
      style={[style, isLong && longStyle]}
    >
      {text}
    </Text>
  );
}
