/*
 * Draws the plan page of the product editor, from the plan's name and code to its trial days and
 * set-up fee. It holds no state: each input shows a value from fields and reports just its own key
 * through onChange, which the editor merges into the whole. Cycle and end can be taken back by a
 * second press, and the chosen end decides whether the number of payments is asked for.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { ChoiceBox } from '../../documents/wizard/choiceBoxes';
import { TipBox } from '../../documents/wizard/TipBox';
import { TypeSection } from '../../documents/wizard/types/TypeSection';
import { wizardStyles } from '../../documents/wizard/wizardStyles';
import type { PlanType } from '../../service/products';
import { formStyles } from '../form/formStyles';
import { TitledTextInput } from '../form/TitledTextInput';
import { cycleChoices, endChoices, type ProductFields } from './productFields';
import { TitledAmountInput } from './TitledAmountInput';

interface PlanPageProps {
  /**
   * These are the fields of the whole product, shared with the other pages of the editor; this
   * page reads only the plan's part.
   */
  fields: ProductFields;
  /**
   * Keys left out of the changes keep their value, but a key given as undefined overwrites it.
   * That is how a choice is taken back: pressing WEEKLY while WEEKLY is chosen sends { planCycle:
   * undefined }.
   */
  onChange: (changes: Partial<ProductFields>) => void;
}

/** A press on what is chosen takes the choice back. */
const toggled = <Value,>(chosen: Value | undefined, pressed: Value) => (chosen === pressed ? undefined : pressed);

/**
 * The question for the number of payments exists only while MATURITY_TERMINATION is chosen.
 * Leaving that choice hides the input without clearing planCycleCount, so a number typed before is
 * there again when the user comes back to it. Taking back the cycle or the end makes planBody give
 * undefined, and then canSaveProduct refuses to save from this page.
 */
export function PlanPage({ fields, onChange }: PlanPageProps) {
  return (
    <View style={formStyles.rows}>
      <TipBox subject="정기결제 설정" hasPointer={false}>
        -<Text style={wizardStyles.accent}>{' 해당 상품의 결제를 정기적으로 과금하는 경우\n'}</Text>
        {'- 상품/품목에 정기결제를 설정해두면, 정해진 일정에 따라,\n   세금계산서 등 비용처리가 자동으로 진행됩니다.'}
      </TipBox>
      <TitledTextInput
        title="1. (필수) 상품의 정기결제명을 입력해주세요."
        placeholder="예시 : 본트렐 인사/급여모듈 월정액"
        value={fields.planName}
        onChangeText={(planName) => onChange({ planName })}
      />
      <TitledTextInput
        title="2. (선택) 정기결제의 구분 코드를 입력해주세요."
        placeholder="예시 : ABC001-01"
        value={fields.planCode}
        onChangeText={(planCode) => onChange({ planCode })}
      />
      <TypeSection
        caption="3. (필수) 결제주기를 설정해주세요."
        choices={cycleChoices}
        chosen={fields.planCycle ?? null}
        onChoose={(cycle) => onChange({ planCycle: toggled(fields.planCycle, cycle) })}
      />
      <PlanEnd chosen={fields.planType} onPress={(end) => onChange({ planType: toggled(fields.planType, end) })} />
      {fields.planType === 'MATURITY_TERMINATION' && (
        <TitledAmountInput
          title="3-1-1. (필수) 지정할 결제횟수를 입력해주세요."
          placeholder="횟수 입력(예시 : 2)"
          amount={fields.planCycleCount}
          onChangeAmount={(planCycleCount) => onChange({ planCycleCount })}
        />
      )}
      <TitledAmountInput
        title="3-2. (선택) 무료체험 기간 일수를 입력해주세요."
        placeholder="체험기간 일수 입력(예시 : 30)"
        amount={fields.planFreeTrialDay}
        onChangeAmount={(planFreeTrialDay) => onChange({ planFreeTrialDay })}
      />
      <TitledAmountInput
        title="3-3. (선택) 별도 설치비가 있다면 입력해주세요."
        placeholder="예시 : 30,000"
        amount={fields.planSetupFee}
        onChangeAmount={(planSetupFee) => onChange({ planSetupFee })}
      />
    </View>
  );
}

/**
 * Offers the two ways a plan can end as a radio group. It reports each press, even on the row
 * already chosen, and leaves the meaning to the caller: PlanPage runs the value through toggled,
 * so here, unlike in a usual radio group, a press on the chosen row empties the choice. The title
 * is used twice, as the visible text and as the label of the group for screen readers, so both
 * stay the same.
 */
function PlanEnd({ chosen, onPress }: { chosen: PlanType | undefined; onPress: (end: PlanType) => void }) {
  const title = '3-1. (필수) 정기결제 종료시기를 선택해주세요.';
  return (
    <View>
      <Text style={formStyles.title}>{title}</Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.ends}>
        {endChoices.map(({ value, label }) => (
          <ChoiceBox
            key={value}
            role="radio"
            isChosen={value === chosen}
            onPress={() => onPress(value)}
            style={styles.end}
          >
            {value === chosen && <Image source={ImageAssets.checkBlue} resizeMode="contain" style={styles.check} />}
            <Text style={[wizardStyles.text, wizardStyles.fill]}>{label}</Text>
          </ChoiceBox>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ends: { gap: 10 },
  end: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  check: { width: 20, height: 20 },
});
