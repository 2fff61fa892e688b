import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { BaseModal } from '#/ui/modals/BaseModal';
import { ClosePopupButton } from '../../frame/ClosePopupButton';
import type { FinanceType } from '../../service/sources';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { LinkButton } from '../LinkButton';
import { SourceBox } from '../SourceBox';
import { MemoEditor } from './MemoEditor';
import { useLinkedAccounts } from './useLinkedAccounts';

declare module '#/core/scenes' {
  interface SceneProps {
    accountCard: { kindType: FinanceType };
  }
}

const cardTexts = {
  header: '카드사 연동 관리',
  page: '연결된 카드사(매입) 추가/수정',
  add: '+카드사 추가하기',
  number: '카드번호 :',
};
const bankTexts = {
  header: '은행계좌 연동 관리',
  page: '연결된 은행계좌 추가/수정',
  add: '+은행계좌 추가하기',
  number: '계좌번호 :',
};

/** The bank accounts or the cards that feed the books, each with a memo. */
export function LinkedFinanceAccountsScreen({ kindType }: SceneProps['accountCard']) {
  const { accounts, add, editing, editMemo, closeMemo, saveMemo } = useLinkedAccounts(kindType);
  const texts = kindType === 'CARD' ? cardTexts : bankTexts;
  return (
    <Screen header={<CloseTitleHeader title={texts.header} />}>
      <FlatList
        data={accounts.value}
        renderItem={({ item }) => (
          <SourceBox
            title={item.financeName}
            lines={[
              ['사용자명 :', item.accountName],
              [texts.number, item.accountNumber],
              ['메모 :', item.memo || '내용 없음'],
            ]}
            editName={`${item.financeName} ${item.accountName} 메모 수정`}
            onEdit={() => editMemo(item)}
          />
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text accessibilityRole="header" style={FinanceRegisterStyles.pageTitle}>
              {texts.page}
            </Text>
            <LinkButton text={texts.add} height={50} onPress={add} />
            {accounts.hasFailed && <LoadFailed onRetry={accounts.reload} />}
          </View>
        }
        contentContainerStyle={FinanceRegisterStyles.list}
      />
      <BaseModal
        isVisible={editing.isOpen}
        onPressOutside={closeMemo}
        avoidKeyboard
        accessibilityLabel="메모 수정"
        boxStyle={FinanceRegisterStyles.modal}
      >
        <ClosePopupButton onPress={closeMemo} />
        <MemoEditor key={editing.opening} storedMemo={editing.row?.memo ?? ''} onSave={saveMemo} />
      </BaseModal>
    </Screen>
  );
}

const styles = StyleSheet.create({ head: { gap: 30 } });
