/*
 * Draws a bordered box with two rows: the beacon under the free label, and the shipping charge in
 * bold. The charge arrives as finished text, so currency, amount and the dash that stands for no
 * price are settled before it gets here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';

export function ShippingCosts({ shippingCharge }: { shippingCharge: string }) {
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text style={styles.text}>{strings.kelvoBLE}</Text>
        <Text style={styles.text}>{strings.free}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{strings.shippingCharge}</Text>
        <Text style={[styles.text, styles.fee]}>{shippingCharge}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, marginTop: 14, padding: 15, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 3 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  text: { ...Typography['font-15'], flexShrink: 1, color: Palette.dark },
  fee: { fontWeight: 'bold', color: Palette.deepSkyBlue },
});
