/*
 * Draws one large button that holds either an invitation or the chosen picture. It stays pressable
 * in both states, so the same handler serves for adding a picture and for changing it. The parent
 * does the picking and passes the result back as a uri.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface PhotoBoxProps {
  uri: string | undefined;
  invitation: string;
  explanation: string;
  height?: number;
  onPress: () => void;
}

/** Asks for a picture, and shows it once there is one. */
export function PhotoBox({ uri, invitation, explanation, height = 270, onPress }: PhotoBoxProps) {
  // An undefined or empty uri shows the invitation. The accessible name stays the invitation even
  // when the picture has taken the place of the visible words.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={invitation}
      activeOpacity={0.8}
      onPress={() => onPress()}
      style={[styles.box, { height }]}
    >
      {uri ? (
        <Image source={{ uri }} style={styles.photo} />
      ) : (
        <>
          <Image source={ImageAssets.noImage} style={styles.noImage} />
          <Text style={styles.invitation}>{invitation}</Text>
          <Text style={styles.explanation}>{explanation}</Text>
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * The picture fills the box, whose height does not follow the picture.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: expenseColors.grey,
  },
  photo: { width: '100%', height: '100%' },
  noImage: { width: 95, height: 95 },
  invitation: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  explanation: {
    fontFamily: nanumSquare.regular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Palette.battleshipGrey,
  },
});
