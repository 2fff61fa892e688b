/*
 * Shows the clients to choose from and a button that goes on once one is chosen. useClientChoice
 * does the loading, choosing and saving, and this screen only words and draws the result. The same
 * screen serves both passes: isConsignment changes the header and caption, and the hook saves the
 * pick to a different field of the draft.
 */
import { Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Screen } from '#/ui/layout/Screen';
import { BottomConfirmButton } from '../../../partners/form/BottomConfirmButton';
import { RenderSeparator } from '../../listKit/listParts';
import { AddNewRow } from '../AddNewRow';
import { ChoiceRow } from '../choiceBoxes';
import { clientLine } from '../rowTexts';
import { SearchedList } from '../SearchedList';
import { WizardHeader } from '../WizardHeader';
import { wizardStyles } from '../wizardStyles';
import { useClientChoice } from './useClientChoice';

/** The second step: whom the document goes to, and in a second pass who issues it on the workplace's behalf. */
export function TaxBillSecondProcessScreen(properties: SceneProps['taxBillSecondProcess']) {
  const { isConsignment } = properties;
  const { title, list, chosen, choose, isBusy, addClient, goOn } = useClientChoice(properties);
  // A client without companyInfo gets no row, which agrees with the hook, where such a client
  // never counts as chosen. The empty notice waits until loading has ended, so it is not shown
  // before an answer is there. The button depends on `chosen`, so it goes off when a search hides
  // the chosen client.
  return (
    <Screen header={<WizardHeader title={`${title}_${isConsignment ? '위수탁 ' : ''}거래처 선택`} />} isBusy={isBusy}>
      <SearchedList
        caption={`1. ${isConsignment ? `${title}를 보낼 위수탁 ` : ''}거래처를 선택해주세요.`}
        placeholder="거래처 검색(사업자명, 사업자등록번호)"
        list={list}
        keyExtractor={({ companyId }) => String(companyId)}
        renderItem={({ item: { companyId, companyInfo } }) =>
          companyInfo ? (
            <ChoiceRow role="radio" isChosen={companyId === chosen?.companyId} onPress={() => choose(companyId)}>
              <Text style={wizardStyles.name}>{companyInfo.companyName}</Text>
              <Text numberOfLines={1} style={wizardStyles.smallText}>
                {clientLine(companyInfo)}
              </Text>
            </ChoiceRow>
          ) : null
        }
        ItemSeparatorComponent={RenderSeparator}
        ListEmptyComponent={
          list.isLoading ? null : (
            <AddNewRow
              title="검색된 거래처가 없습니다."
              advice="거래처를 신규로 등록해주세요."
              onPress={addClient}
              style={wizardStyles.box}
            />
          )
        }
        footer={<BottomConfirmButton isConfirm={chosen !== undefined} confirmTitle="다음" onPress={goOn} />}
      />
    </Screen>
  );
}
