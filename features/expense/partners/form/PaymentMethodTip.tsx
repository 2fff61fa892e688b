/*
 * Shows a fixed tip on what linking a bank account or card payments brings.
 */
import { StyleSheet, Text } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { TipBox } from '../../documents/wizard/TipBox';

export function PaymentMethodTip() {
  // Line breaks and indents that must show are written as strings in braces, because JSX drops the
  // whitespace around line breaks in plain text.
  return (
    <TipBox subject="거래처 대금결제 수단" iconSize={32}>
      - (은행입금 선택시)
      <Text style={styles.condition}>{' 고객님의 은행계좌를 연동해,\n'}</Text>
      <Text style={styles.promise}>{'   해당 거래처의 입금여부를 자동으로 확인'}</Text>
      {'해 알려드립니다.\n\n- (신용카드 선택시)'}
      <Text style={styles.condition}>{'고객님의 PG사 결제내역을 확인해,\n'}</Text>
      <Text style={styles.promise}>{'   해당 거래처의 결제여부를 자동으로 확인'}</Text>해 알려드립니다.
    </TipBox>
  );
}

const styles = StyleSheet.create({
  condition: { color: 'rgba(0, 125, 255, 0.5)' },
  promise: { fontFamily: nanumSquare.bold, color: Palette.deepSkyBlue },
});
