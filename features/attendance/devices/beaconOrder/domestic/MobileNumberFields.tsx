/*
 * Edits a mobile number in three parts: a prefix picked from a wheel and two groups of digits that
 * are typed. The number itself belongs to the caller; each part reports just its own change
 * through onChange, which the caller has to merge into the rest.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BoxedInput, formLayout } from '#/domain/address/formParts';
import { ImageAssets } from '#/ui/images';
import { FilledInputSection } from '#/ui/inputs/sections';
import { Palette, Typography } from '#/ui/theme';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import type { MobileNumber } from './domesticForm';

const prefixes = ['010', '011', '016', '017', '018', '019'];
/**
 * The most characters either typed group takes.
 */
const longestGroup = 4;

interface MobileNumberFieldsProps {
  number: MobileNumber;
  onChange: (changes: Partial<MobileNumber>) => void;
}

export function MobileNumberFields({ number, onChange }: MobileNumberFieldsProps) {
  const showPickerOfCellPhone = () =>
    WheelPicker.show({
      columns: [prefixes],
      labels: [strings.mobileNumber],
      // The wheel's texts may lack a first entry as far as the types know, so 010 stands in, the
      // same prefix an empty form starts with.
      onConfirm: ({ texts: [phoneFirstNumber = '010'] }) => onChange({ phoneFirstNumber }),
    });

  // Text over four characters is ignored as a whole, not cut: with "1234" in the box, typing a 5
  // reports nothing and the value stays "1234". The sample is part of the spoken label, which
  // tells the two groups apart.
  const group = (name: keyof MobileNumber, sample: string) => (
    <BoxedInput
      accessibilityLabel={`${strings.mobileNumber} ${sample}`}
      placeholder={sample}
      keyboardType="numeric"
      value={number[name]}
      onChangeText={(text) => text.length <= longestGroup && onChange({ [name]: text })}
      style={styles.third}
    />
  );

  return (
    <View style={formLayout.phone}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${strings.mobileNumber} ${number.phoneFirstNumber}`}
        onPress={showPickerOfCellPhone}
        style={styles.prefix}
      >
        <FilledInputSection style={styles.prefixBox}>
          <Text style={styles.prefixText}>{number.phoneFirstNumber}</Text>
          <Image source={ImageAssets.btn_arrow_updown} resizeMode="contain" style={styles.arrows} />
        </FilledInputSection>
      </TouchableOpacity>
      {group('phoneMiddleNumber', '1234')}
      {group('phoneLastNumber', '5678')}
    </View>
  );
}

/**
 * The prefix takes 31% of the width, and the two groups share what is left equally.
 */
const styles = StyleSheet.create({
  third: { flex: 1 },
  prefix: { width: '31%' },
  prefixBox: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 10 },
  prefixText: { ...Typography['font-15'], flex: 1, color: Palette.dark },
  arrows: { width: 20, height: 20 },
});
