import {
  Image,
  PixelRatio,
  Platform,
  StyleSheet,
  Text,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { fontFamily } from '#/ui/theme';
import { BoldCardText } from './BoldCardText';

interface HighlightWordProps {
  string?: string;
  /** The word of `string` that stands out. */
  highlight?: string;
  highlightStyle?: StyleProp<TextStyle>;
  highlightIsPhoneNum?: boolean;
  img?: ImageSourcePropType;
  /** The picture stands before or after the word. */
  imgPos?: 'prev' | 'next';
  imgStyle?: StyleProp<ImageStyle>;
}

const isAndroid = Platform.OS === 'android';

/** Android measures a picture inside a line of text in pixels. */
function sizedForText(style: StyleProp<ImageStyle>): StyleProp<ImageStyle> {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const inPixels = (size: unknown) => (typeof size === 'number' ? size * PixelRatio.get() : undefined);
  return isAndroid ? [style, { width: inPixels(width), height: inPixels(height) }] : style;
}

/** A sentence with one word that stands out. A sentence without the word is plain. */
export function HighlightWord({
  string = '',
  highlight = '',
  highlightStyle,
  highlightIsPhoneNum,
  img,
  imgPos,
  imgStyle,
}: HighlightWordProps) {
  const start = highlight ? string.indexOf(highlight) : -1;
  if (start < 0) return <Text style={styles.text}>{string}</Text>;
  return (
    <Text style={styles.text}>
      {string.slice(0, start)}
      {img && imgPos === 'prev' && <Image source={img} resizeMode="contain" style={sizedForText(imgStyle)} />}
      <BoldCardText style={highlightStyle} highlightIsPhoneNum={highlightIsPhoneNum}>
        {highlight}
      </BoldCardText>
      {img && imgPos === 'next' && <Image source={img} style={isAndroid ? imgStyle : undefined} />}
      {string.slice(start + highlight.length)}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { fontFamily } });
