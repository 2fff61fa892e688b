/*
 * Lays out the given ways as a scrolling column of pressable cards, each with a picture, a title,
 * two star ratings and a description with some phrases highlighted. It keeps no state: order,
 * texts and actions come from the caller, and a press runs that way's own `onPress`.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View, type ImageSourcePropType } from 'react-native';
import { WordHighlighter } from '#/ui/text/WordHighlighter';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import { StarRating } from './StarRating';

export interface AddWay {
  /**
   * Scaled with "contain" into a box 150 wide and `pictureHeight` high, so it is never cropped; at
   * a height of 32 a square picture is drawn 32 by 32.
   */
  picture: ImageSourcePropType;
  /**
   * Also the React key of the card, so two ways in one list must not share a title.
   */
  title: string;
  description: string;
  /** Phrases of the description. */
  highlightDescription: readonly string[];
  /** Up to three stars each. */
  convenience: number;
  accuracy: number;
  /**
   * May be left out: the card then still looks and is announced like a button, but the optional
   * call makes a press do nothing.
   */
  onPress?: () => void;
}

/** A card for each way in which something can be added. */
export function AddWayCardList({ ways, pictureHeight }: { ways: readonly AddWay[]; pictureHeight: number }) {
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.ground}
      contentContainerStyle={styles.cards}
    >
      {ways.map((way) => (
        <TouchableOpacity
          key={way.title}
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => way.onPress?.()}
          style={styles.card}
        >
          <Image source={way.picture} resizeMode="contain" style={[styles.picture, { height: pictureHeight }]} />
          <Text style={styles.title}>{way.title}</Text>
          <View style={styles.ratings}>
            <StarRating label="편리성" count={way.convenience} />
            <StarRating label="정확성" count={way.accuracy} />
          </View>
          <WordHighlighter
            text={way.description}
            words={way.highlightDescription}
            style={styles.description}
            highlightStyle={styles.highlight}
          />
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * Cards have a minimum height, not a fixed one, so a long description makes its card grow. The
 * picture's height is missing here because the caller's value is added where the image is drawn.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: '#fafafa' },
  cards: { gap: 14, padding: 20, paddingBottom: 30 },
  card: {
    minHeight: 320,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderWidth: 1,
    borderColor: expenseColors.grey,
    backgroundColor: Palette.white,
  },
  picture: { width: 150 },
  title: { marginTop: 28, fontFamily: nanumSquare.bold, fontSize: 20, textAlign: 'center', color: Palette.black },
  ratings: { flexDirection: 'row', gap: 15, marginTop: 40, marginBottom: 20 },
  description: {
    fontFamily: nanumSquare.regular,
    fontSize: 16,
    lineHeight: 21,
    textAlign: 'center',
    color: Palette.black,
  },
  highlight: { color: Palette.deepSkyBlue },
});
