/*
 * Draws a link preview as a bordered card, with the picture on top and the texts below. The card
 * handles no press; PostAttachment wraps it in the pressable link.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { LinkPreview } from '#/domain/posts/linkPreview';
import { Palette, Typography } from '#/ui/theme';
import { quietGrey } from './postParts';

/** What a linked page says of itself. Of a page that says nothing, only its address shows. */
export function LinkCard({ image, title, description, urlText }: LinkPreview) {
  // The ternaries end in null because && would hand an empty string itself to the View, and React
  // Native wants text inside a Text.
  return (
    <View style={styles.card}>
      {image ? <Image source={{ uri: image }} accessibilityLabel="" style={styles.image} /> : null}
      <View style={styles.texts}>
        {title ? (
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text numberOfLines={2} style={styles.note}>
            {description}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={styles.address}>
          {urlText}
        </Text>
      </View>
    </View>
  );
}

/**
 * A remote picture brings no size of its own to the layout, so its height is set here.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Palette.veryLightThree, backgroundColor: Palette.paleGreyFour },
  image: { height: 170 },
  texts: { gap: 2, padding: 12 },
  title: { ...Typography.subtitle3, color: Palette.dark },
  note: { ...Typography.caption1, color: quietGrey },
  address: { ...Typography.caption1, color: Palette.brownGreyFive },
});
