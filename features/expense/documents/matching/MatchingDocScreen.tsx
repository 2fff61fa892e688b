import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { expenseColors } from '../../frame/expenseColors';
import type { DepositWithdrawalRecord } from '../../service/matching';
import { DocumentProcessTabs } from '../processTabs/DocumentProcessTabs';
import { StepButtons } from '../wizard/StepButtons';
import { BankEntryLines } from './BankEntryLines';
import { useDocumentMatching } from './useDocumentMatching';

declare module '#/core/scenes' {
  interface SceneProps {
    matchingDoc: {
      /** "unclassifiedHistory" when a bank entry has been chosen there; otherwise the documents come first. */
      route?: 'matchingDoc' | 'unclassifiedHistory';
      /** Only one document can be chosen, unless this is false. */
      isFirstProcess?: boolean;
      depositWithdrawal?: DepositWithdrawalRecord;
      /** Called after a match. */
      onRefreshMain?: () => unknown;
      selectedTabIndex?: number;
    };
  }
}

/** Chooses the documents that a payment settles. */
export function MatchingDocScreen(properties: SceneProps['matchingDoc']) {
  const { route = 'matchingDoc', isFirstProcess = true, depositWithdrawal, selectedTabIndex } = properties;
  const matching = useDocumentMatching(properties);
  const isForEntry = route === 'unclassifiedHistory';
  return (
    <Screen header={<CloseTitleHeader title="매칭할 문서를 선택해주세요." />} isBusy={matching.isSending}>
      {isForEntry && depositWithdrawal && (
        <View style={styles.entry}>
          <BankEntryLines entry={depositWithdrawal} isChosen />
        </View>
      )}
      <DocumentProcessTabs
        route={route}
        selectedTabIndex={selectedTabIndex}
        refreshKey={matching.refreshKey}
        isFirstProcess={isFirstProcess}
        onPressDocument={matching.setDocumentIds}
      />
      <StepButtons
        nextTitle={isForEntry ? '저장' : '다음'}
        canGoOn={matching.hasChoice}
        onNext={isForEntry ? matching.matchWithEntry : matching.chooseBankEntries}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ entry: { paddingHorizontal: 20, backgroundColor: expenseColors.chosenGround } });
