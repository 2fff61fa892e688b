import { StyleSheet, Text, View } from 'react-native';
import { listOf, textOf } from '#/core/serverValues';
import { nanumSquare } from '#/ui/theme';
import type { ClientCompanyRecord } from '../../service/clients';
import { decodeBillingType, paymentMethods } from '../billingType';
import { companyFieldsOf } from '../client/companyFields';
import { contactOf } from '../client/contacts';
import { depositorNamesOf } from '../client/payment';
import { FactSheet } from '../form/FactSheet';

interface ClientTabProps {
  client: ClientCompanyRecord | undefined;
  onEdit: () => void;
}

export function ClientCompanyTab({ client, onEdit }: ClientTabProps) {
  const company = companyFieldsOf(client);
  const countryCode = textOf(client?.bizInfo?.countryCode);
  return (
    <FactSheet
      heading="회사정보"
      onEdit={onEdit}
      facts={[
        ['사업자등록번호', company.registrationNumber],
        ['종사업장 번호', company.dependentNumber],
        ['상호', company.name],
        ['대표자', company.ownerName],
        ['사업장 주소', company.address],
        ['국적', countryCode === 'KR' ? '대한민국' : countryCode],
        ['업태', company.bizType],
        ['종목', company.classification],
      ]}
    />
  );
}

export function ClientManagerTab({ client, onEdit }: ClientTabProps) {
  const [first, ...others] = listOf(client?.managerList);
  return [first, ...others].map(contactOf).map((person, index) => (
    <FactSheet
      key={index}
      heading={`담당자 정보 #${index + 1}`}
      onEdit={onEdit}
      facts={[
        ['담당자 이름', person.managerName],
        ['부서(팀)', person.department],
        ['연락처', person.contact],
        ['휴대전화 번호', person.phone],
        ['이메일 주소', person.email],
      ]}
    />
  ));
}

export function ClientPaymentTab({ client, onEdit }: ClientTabProps) {
  const methods = decodeBillingType(client?.billingType).map((index) => paymentMethods[index]?.label);
  const names = depositorNamesOf(client?.depositorNames);
  return (
    <FactSheet
      heading="결제정보"
      onEdit={onEdit}
      facts={[
        ['결제수단', methods.join('/')],
        ['계좌번호', textOf(client?.accountNum) || '계좌번호 입력필요'],
        ['입금자명(태그)', names.length > 0 && <DepositorNames key="names" names={names} />],
        ['메모', textOf(client?.memo)],
      ]}
    />
  );
}

function DepositorNames({ names }: { names: readonly string[] }) {
  return (
    <View style={styles.tags}>
      {names.map((name, index) => (
        <Text key={index} style={styles.tag}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: '#e3f8ea',
    fontFamily: nanumSquare.regular,
    fontSize: 12,
    lineHeight: 18,
    color: '#0b8a3e',
  },
});
