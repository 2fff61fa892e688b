/*
 * Draws a text cut to its first lines with a toggle at the end, and can colour one link inside it.
 * While a text is not yet measured, LineMeasure is mounted beside it and the native line limit
 * does the cutting. The length it reports goes into state; from then on the string itself is cut,
 * which leaves the toggle a place on the last line. A measured text without a length is shown
 * whole and gets no toggle. What is shown is split into runs last, so the link is found in the
 * short and the open text alike.
 */
import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';
import { LineMeasure } from './LineMeasure';
import { splitAtLink } from './splitAtLink';

interface LinkData {
  /** The words of the text that are the link. */
  urlText: string;
  url: string;
  title?: string;
}

interface ReadMoreTextProps extends Omit<TextProps, 'children'> {
  children: string;
  numberOfLines?: number;
  readMoreText?: string;
  /** Without a text, what was opened stays open. */
  readLessText?: string;
  readMoreStyle?: StyleProp<TextStyle>;
  readLessStyle?: StyleProp<TextStyle>;
  /** Whether it starts open. */
  readMoreProps?: boolean;
  linkData?: LinkData | null;
  onPressLinkButton?: (url: string, title?: string) => void;
  onPressReadMore?: (isExpanded: boolean) => void;
}

/** The toggle needs room at the end of the last line; short lines have it. */
const roomForToggle = 10;
/** What is left of an emoji when the cut goes through it. */
const halfCharacter = /[\ud800-\udbff]$/;
/**
 * A length of 50 keeps at most 40 characters, while one of 10 or less is kept as it is, so a very
 * short line is not cut to nothing.
 */
const firstLines = (text: string, length: number) =>
  text
    .slice(0, length > roomForToggle ? length - roomForToggle : length)
    .replace(halfCharacter, '')
    .trim();

/** A long text cut to a few lines, which a press on its end opens. */
export function ReadMoreText({
  children: text,
  numberOfLines = 1,
  readMoreText = 'more',
  readLessText = 'less',
  readMoreStyle,
  readLessStyle,
  readMoreProps = false,
  linkData,
  onPressLinkButton,
  onPressReadMore,
  style,
  ...others
}: ReadMoreTextProps) {
  // Read on the first render only: a later change of the property neither opens nor closes the
  // text.
  const [isExpanded, setIsExpanded] = useState(readMoreProps);
  const [measured, setMeasured] = useState<{ text: string; length: number | undefined }>();
  // A length counts only for the text it was measured on, so a new text mounts LineMeasure again
  // without an effect that resets the state.
  const isMeasured = measured?.text === text;
  const length = isMeasured ? measured.length : undefined;
  // Measuring and drawing share this look; with different fonts or margins the lines would break
  // at different places.
  const look = [styles.text, linkData && styles.withLink, style];

  const shownText = length && !isExpanded ? `${firstLines(text, length)}...` : text;
  const runs = linkData ? splitAtLink(text, shownText, linkData.urlText) : [{ text: shownText, isLink: false }];

  const toggleText = isExpanded ? readLessText : readMoreText;
  function toggle() {
    setIsExpanded(!isExpanded);
    // The state variable still holds the old value here, so the owner is told the new one: true
    // when the press opens the text.
    onPressReadMore?.(!isExpanded);
  }

  return (
    <View>
      {!isMeasured && (
        <LineMeasure
          text={text}
          style={look}
          numberOfLines={numberOfLines}
          onMeasured={(lengthOfFirstLines) => setMeasured({ text, length: lengthOfFirstLines })}
        />
      )}
      <Text {...others} numberOfLines={isMeasured || isExpanded ? undefined : numberOfLines} style={look}>
        {runs.map((run, index) =>
          run.isLink && linkData ? (
            <Text
              key={index}
              accessibilityRole="link"
              onPress={() => onPressLinkButton?.(linkData.url, linkData.title)}
              style={styles.link}
            >
              {run.text}
            </Text>
          ) : (
            run.text
          ),
        )}
        {length !== undefined && toggleText !== '' && (
          <Text accessibilityRole="button" onPress={toggle} style={isExpanded ? readLessStyle : readMoreStyle}>
            {toggleText}
          </Text>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily, fontSize: 14, color: Palette.black, marginHorizontal: 18 },
  withLink: { lineHeight: 17 },
  link: { color: Palette.deepSkyBlue },
});
