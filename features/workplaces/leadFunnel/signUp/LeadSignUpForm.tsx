import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { domesticPhoneNumber } from '#/core/phoneNumber';
import { LeadButton } from '#/ui/buttons/buttonKit';
import { Palette, Typography } from '#/ui/theme';
import { useOwnContact } from '../../useOwnContact';
import { ConsentRow } from './ConsentRow';
import { CallHourField, LeadTextField } from './leadFields';
import { consentTable, isComplete, type CompleteLeadForm, type Consents, type LeadFormValues } from './leadForm';

interface LeadSignUpFormProps {
  buttonTitle: string;
  onPressConfirm: (values: CompleteLeadForm) => void;
}

export function LeadSignUpForm({ buttonTitle, onPressConfirm }: LeadSignUpFormProps) {
  const contact = useOwnContact();
  const [entered, setEntered] = useState<Partial<LeadFormValues>>({});
  const [consents, setConsents] = useState<Consents>({});
  const enter = (change: Partial<LeadFormValues>) => setEntered((earlier) => ({ ...earlier, ...change }));

  // What the user has entered lies over the profile, however late that comes.
  const values: LeadFormValues = {
    ...contact,
    phone: domesticPhoneNumber(contact.phone),
    time: undefined,
    refereeId: '',
    marketingAgree: Boolean(consents.marketingOptional),
    ...entered,
  };
  const complete = isComplete(values, consents) ? values : undefined;

  return (
    <View style={styles.form}>
      <LeadTextField
        label="담당자 이름"
        placeholder="홍길동"
        value={values.name}
        onChangeText={(name) => enter({ name })}
      />
      <LeadTextField
        label="이메일"
        placeholder="name@example.com"
        keyboardType="email-address"
        value={values.email}
        onChangeText={(email) => enter({ email })}
      />
      <LeadTextField
        label="휴대폰번호"
        placeholder="01012345678"
        keyboardType="number-pad"
        value={values.phone}
        onChangeText={(phone) => enter({ phone })}
      />
      <LeadTextField
        label="추천인 ID"
        isOptional
        placeholder="휴대폰번호(010) 또는 이메일"
        keyboardType="email-address"
        value={values.refereeId}
        onChangeText={(refereeId) => enter({ refereeId })}
      />
      <CallHourField hour={values.time} onChange={(time) => enter({ time })} />
      <View>
        <Text accessibilityRole="header" style={styles.section}>
          서비스 약관 동의
        </Text>
        {consentTable.map(({ label, title, address }) => (
          <ConsentRow
            key={label}
            title={title}
            address={address}
            isGiven={Boolean(consents[label])}
            onToggle={() => setConsents((given) => ({ ...given, [label]: !given[label] }))}
          />
        ))}
      </View>
      <LeadButton text={buttonTitle} disabled={!complete} onPress={() => complete && onPressConfirm(complete)} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24, marginTop: 20 },
  section: { ...Typography['font-18-bold'], marginVertical: 8, color: Palette.dark },
});
