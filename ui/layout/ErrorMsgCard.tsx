/*
 * Shows an error message in the middle of a bordered card on a white strip.
 */
import { StyleSheet, Text, View } from 'react-native';
import { fontFamily, Palette } from '#/ui/theme';

interface ErrorMsgCardProps {
  errMsg: string;
  /** For the caller's records; not shown. */
  errInfo?: unknown;
}

/** Stands where a section's data could not be loaded. */
export function ErrorMsgCard({ errMsg }: ErrorMsgCardProps) {
  // `errInfo` is left out here on purpose of its type: passing it changes nothing on screen.
  return (
    <View style={styles.strip}>
      <View style={styles.card}>
        <Text accessibilityRole="alert" style={styles.text}>
          {errMsg}
        </Text>
      </View>
    </View>
  );
}

/**
 * The card stays 100 high however long the message is, so messages have to be short.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: 12, backgroundColor: Palette.white },
  card: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  text: { fontFamily, fontSize: 18, fontWeight: '500', color: '#99adc2', textAlign: 'center' },
});
