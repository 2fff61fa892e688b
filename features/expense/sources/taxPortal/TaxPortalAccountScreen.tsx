import { ScrollView, StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import type { TaxPortalAuthInfo } from '../../service/sources';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { SourceBox } from '../SourceBox';
import { useTaxPortalAccount } from './useTaxPortalAccount';

declare module '#/core/scenes' {
  interface SceneProps {
    /** Holds the password in the clear. */
    accountHomeTax: { homeTaxProps: TaxPortalAuthInfo };
  }
}

/** The same for every password, so that not even its length shows. */
const mask = '**********';

/** The stored login of the national tax portal. */
export function TaxPortalAccountScreen({ homeTaxProps }: SceneProps['accountHomeTax']) {
  const { storeName, login, isBusy, edit } = useTaxPortalAccount(homeTaxProps);
  return (
    <Screen header={<CloseTitleHeader title="홈택스 연동 관리" />} isBusy={isBusy}>
      <ScrollView contentContainerStyle={FinanceRegisterStyles.list}>
        <Text accessibilityRole="header" style={[FinanceRegisterStyles.pageTitle, styles.title]}>
          연결된 홈택스 계정
        </Text>
        {login.value?.storeId ? (
          <SourceBox
            title={storeName}
            lines={[
              ['아이디 :', textOf(login.value.hometaxId)],
              ['비밀번호 :', login.value.hometaxPassword ? mask : ''],
            ]}
            editName="홈택스 계정 수정"
            onEdit={edit}
          />
        ) : null}
        {login.hasFailed && <LoadFailed onRetry={login.reload} />}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 10 } });
