import { StyleSheet, Text, View } from 'react-native';
import { DropDown } from '#/ui/choices/DropDown';
import { ImageAssets } from '#/ui/images';
import { TextInput, type TextInputProps } from '#/ui/inputs/TextInput';
import { Palette, Typography } from '#/ui/theme';
import { callHours, callHourText } from './leadForm';

interface LabelProps {
  label: string;
  isOptional?: boolean;
}

function Label({ label, isOptional }: LabelProps) {
  return (
    <Text style={styles.label}>
      {label}
      <Text style={isOptional ? styles.optional : styles.needed}>{isOptional ? ' (선택)' : ' *'}</Text>
    </Text>
  );
}

export function LeadTextField({ label, isOptional, ...input }: LabelProps & TextInputProps) {
  return (
    <View>
      <Label label={label} isOptional={isOptional} />
      <TextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        selectTextOnFocus={false}
        {...input}
        style={styles.input}
      />
    </View>
  );
}

const noHour = '시간을 선택해주세요';
const hourItems = [
  { label: noHour, value: undefined },
  ...callHours.map((hour) => ({ label: callHourText(hour), value: hour })),
];

interface CallHourFieldProps {
  hour: number | undefined;
  onChange: (hour: number | undefined) => void;
}

export function CallHourField({ hour, onChange }: CallHourFieldProps) {
  return (
    <View>
      <Label label="통화 가능시간을 선택해주세요." />
      <DropDown
        accessibilityLabel="통화 가능시간"
        items={hourItems}
        selectedIndex={hour === undefined ? -1 : hourItems.findIndex(({ value }) => value === hour)}
        placeholder={noHour}
        onChange={onChange}
        icon={ImageAssets.btn_arrow_down}
        style={styles.select}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...Typography.subtitle3, color: Palette.dark },
  needed: { color: Palette.red },
  optional: { color: Palette.deepSkyBlue },
  input: {
    minHeight: 44,
    padding: 0,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    fontSize: 17,
    color: Palette.dark,
  },
  select: { minHeight: 60, marginTop: 10, borderColor: Palette.deepSkyBlue, borderRadius: 8 },
});
