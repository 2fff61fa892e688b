import { ScrollView, StyleSheet } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Screen } from '#/ui/layout/Screen';
import { BottomConfirmButton } from '../../../partners/form/BottomConfirmButton';
import { issueTypeChoices, purposeTypeChoices, taxTypeChoices } from '../../documentValues';
import { TipBox } from '../TipBox';
import { WizardHeader } from '../WizardHeader';
import { questionsOf, tips } from './typeChoices';
import { TypeSection } from './TypeSection';
import { useDocumentTypes } from './useDocumentTypes';

/** The first step: how the document is issued and taxed, and whether it asks for payment. */
export function TaxBillFirstProcessScreen(properties: SceneProps['taxBillFirstProcess']) {
  const { title, choices, pick, isBusy, goOn } = useDocumentTypes(properties);
  const { asksIssue, offersConsignment, asksPurpose } = questionsOf(properties.documentInfo.documentType);
  return (
    <Screen header={<WizardHeader title={`${title}_발급형태`} />} isBusy={isBusy}>
      <ScrollView bounces={false} contentContainerStyle={styles.sections}>
        {asksIssue && (
          <TypeSection
            caption={`1. ${title} 발급형태를 선택해주세요`}
            choices={issueTypeChoices.filter(({ value }) => offersConsignment || value !== 'CONSIGNMENT')}
            chosen={choices.issueType}
            onChoose={(issueType) => pick({ issueType })}
          >
            <TipBox
              subject={`${title} 발급형태`}
              lines={offersConsignment ? [...tips.issue, ...tips.consignment] : tips.issue}
            />
          </TypeSection>
        )}
        <TypeSection
          caption={`${asksIssue ? 2 : 1}. 과세형태를 선택해주세요.`}
          choices={taxTypeChoices}
          chosen={choices.taxType}
          onChoose={(taxType) => pick({ taxType })}
        >
          <TipBox subject={`${title} 과세형태`} lines={tips.tax} />
        </TypeSection>
        {asksPurpose && (
          <TypeSection
            caption="3. 청구/영수 선택"
            choices={purposeTypeChoices}
            chosen={choices.purposeType}
            onChoose={(purposeType) => pick({ purposeType })}
          >
            <TipBox subject={`${title} 청구/영수`} lines={tips.purpose} />
          </TypeSection>
        )}
      </ScrollView>
      <BottomConfirmButton isConfirm confirmTitle="다음" onPress={goOn} />
    </Screen>
  );
}

const styles = StyleSheet.create({ sections: { gap: 32, padding: 20, paddingBottom: 40 } });
