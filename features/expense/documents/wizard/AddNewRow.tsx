/*
 * Draws a pressable row with a title, a line of advice and an icon; where the press leads is up to
 * the caller.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { wizardStyles } from './wizardStyles';

interface AddNewRowProps {
  title: string;
  advice: string;
  onPress: () => void;
  /**
   * Comes after the row's own style, so a caller can add a frame, as the client step does, or
   * replace the padding of 15.
   */
  style?: StyleProp<ViewStyle>;
}

/** Leads to where a missing client or product is added. */
export function AddNewRow({ title, advice, onPress, style }: AddNewRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.row, style]}>
      <View style={wizardStyles.fill}>
        <Text style={wizardStyles.text}>{title}</Text>
        <Text style={wizardStyles.smallText}>{advice}</Text>
      </View>
      <Image source={ImageAssets.addClient} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  icon: { width: 32, height: 32 },
});
