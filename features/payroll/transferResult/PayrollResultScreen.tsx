/*
 * Shows the receipt of a finished transfer: wages, withholding tax and the total, with a button
 * that closes the scene. transferredAmounts turns the scene's props into the three figures, and
 * confirmationEvent picks the analytics event from those same props.
 */
import { Image, ScrollView, StyleSheet, Text, View, type TextStyle } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { PurpleBigButton } from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { PriceText } from './PriceText';
import { confirmationEvent, transferredAmounts, type FinishedTransfer } from './transferredAmounts';

/**
 * The scene takes exactly the fields of FinishedTransfer as its props, so a change to that type
 * also changes what a caller must pass when opening it.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    payrollResult: FinishedTransfer;
  }
}

/** What a transfer that has gone through was made of. */
export function PayrollResultScreen(transfer: SceneProps['payrollResult']) {
  // The total is taken as given and not added up here, so any change to how the parts make the
  // total belongs in transferredAmounts.
  const { wages, tax, total } = transferredAmounts(transfer);
  const scene = useOwnScene();
  const confirm = () => {
    const event = confirmationEvent(transfer);
    // Some transfers may have no event; the scene closes all the same.
    if (event) EventTracker.track(event);
    scene.close();
  };
  // A part of 0 is left out, and the thin rule appears only between two parts. With wages of 3,000
  // and no tax, the wages row and the total stand alone. The explicit comparison with 0 matters: a
  // bare number as the condition would be rendered itself, and React Native does not accept text
  // outside a Text element.
  return (
    <Screen isHeadless>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.badge}>
          <Image source={ImageAssets.check} tintColor={Palette.black} style={styles.check} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          이체 완료
        </Text>
        <View style={styles.rule} />
        {wages !== 0 && <AmountRow name="급여총액" amount={wages} style={styles.part} />}
        {wages !== 0 && tax !== 0 && <View style={styles.thinRule} />}
        {tax !== 0 && <AmountRow name="원천세 납부금" amount={tax} style={styles.part} />}
        <View style={styles.rule} />
        <AmountRow name="총 금액" amount={total} style={styles.total} />
      </ScrollView>
      <View style={styles.foot}>
        <PurpleBigButton text="확인" onPress={confirm} />
      </View>
    </Screen>
  );
}

/**
 * Name and amount share one text style, so a part and the total differ only by the style passed
 * in.
 */
function AmountRow({ name, amount, style }: { name: string; amount: number; style: TextStyle }) {
  return (
    <View style={styles.row}>
      <Text style={style}>{name}</Text>
      <PriceText amount={amount} style={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 30, paddingTop: 90 },
  badge: { alignSelf: 'center', padding: 12, borderRadius: 24, backgroundColor: Palette.lemonSub },
  check: { width: 24, height: 24 },
  title: { ...Typography.h1, marginTop: 16, marginBottom: 48, textAlign: 'center', color: Palette.black },
  rule: { height: 1, backgroundColor: Palette.black },
  thinRule: { height: 1, backgroundColor: Palette.whiteGrey },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 20 },
  part: { ...Typography['font-16'], color: Palette.black },
  total: { ...Typography['font-20-600'], color: Palette.black },
  foot: { padding: 30 },
});
