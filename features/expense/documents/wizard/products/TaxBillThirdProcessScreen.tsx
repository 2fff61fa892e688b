import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Screen } from '#/ui/layout/Screen';
import { AddNewRow } from '../AddNewRow';
import { ChoiceRow } from '../choiceBoxes';
import { ProductSummary } from '../ProductSummary';
import { productLine } from '../rowTexts';
import { SearchedList } from '../SearchedList';
import { StepButtons } from '../StepButtons';
import { WizardHeader } from '../WizardHeader';
import { wizardStyles } from '../wizardStyles';
import { useProductChoice } from './useProductChoice';

/** The third step: the products that the document lists. */
export function TaxBillThirdProcessScreen(properties: SceneProps['taxBillThirdProcess']) {
  const { title, list, productIds, isRecurringSelected, press, isBusy, addProduct, goOn } =
    useProductChoice(properties);
  return (
    <Screen header={<WizardHeader title={`${title}_상품/품목 선택`} />} isBusy={isBusy}>
      <SearchedList
        caption={`2. 추가할 품목을 선택해주세요${isRecurringSelected ? '.' : '(중복선택 가능).'}`}
        placeholder="상품검색(상품명, 코드등)"
        list={list}
        ListHeaderComponent={
          <>
            <AddNewRow
              title="상품/품목 검색결과가 없습니다."
              advice="상품/품목을 신규로 등록해주세요."
              onPress={addProduct}
            />
            <Line />
          </>
        }
        keyExtractor={({ productId }) => String(productId)}
        renderItem={({ item }) => (
          <ChoiceRow
            role="checkbox"
            isChosen={productIds.includes(item.productId)}
            onPress={() => press(item)}
            style={styles.unframed}
          >
            <ProductSummary
              productName={item.productName}
              productImage={item.productImage}
              details={productLine(item)}
            />
          </ChoiceRow>
        )}
        ItemSeparatorComponent={Line}
        footer={<StepButtons canGoOn={productIds.length > 0} onNext={goOn} />}
      />
    </Screen>
  );
}

function Line() {
  return <View style={wizardStyles.line} />;
}

const styles = StyleSheet.create({ unframed: { borderColor: 'transparent' } });
