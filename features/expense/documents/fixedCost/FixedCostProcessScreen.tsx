/*
 * Draws the form for a fixed cost: amount, description, day and whether it repeats. The screen
 * holds no state of its own. The fields show what `useFixedCost` returns and report each change
 * through `enter`, and the footer's button calls `save`.
 */
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { storeTime } from '#/core/time';
import { FormScreen } from '#/ui/layout/FormScreen';
import { formStyles } from '../../partners/form/formStyles';
import { TitledTextInput } from '../../partners/form/TitledTextInput';
import { TitledAmountInput } from '../../partners/productEditor/TitledAmountInput';
import { CheckLine } from '../wizard/choiceBoxes';
import { DateCard } from '../wizard/DateCard';
import { repeatWording } from '../wizard/repeatWording';
import { StepButtons } from '../wizard/StepButtons';
import { WizardHeader } from '../wizard/WizardHeader';
import { useFixedCost } from './useFixedCost';

/** What is paid to the chosen client on a set day, once or again and again. */
export function FixedCostProcessScreen(properties: SceneProps['fixedCostProcess']) {
  // These values are already merged from defaults, stored document and typing, so the fields can
  // show them as they are.
  const { amount, itemName, repeats, enter, period, chargeDate, isBusy, save } = useFixedCost(properties);
  // Each field passes `enter` only the property it changes, which leaves the others untouched. The
  // label of the check line is built from the chosen day, so picking another day can change its
  // wording, and it keeps naming the period while the box is unchecked.
  return (
    <FormScreen
      header={<WizardHeader title="고정비 지출내역 등록" />}
      footer={<StepButtons nextTitle="등록완료" onNext={save} />}
      contentStyle={styles.content}
      isBusy={isBusy}
      isRigid
    >
      <View style={[formStyles.rows, styles.fields]}>
        <TitledAmountInput
          title="1.(필수) 지출될 금액을 입력해주세요."
          placeholder="예시 : 1,000"
          amount={amount}
          onChangeAmount={(typed) => enter({ amount: typed })}
        />
        <TitledTextInput
          title="2.(선택) 지출내역 정보를 입력해주세요."
          placeholder="예시 : "
          value={itemName}
          onChangeText={(text) => enter({ itemName: text })}
        />
      </View>
      <DateCard
        title="지출기준일(예약가능)을 선택해주세요."
        date={chargeDate}
        onPick={(day) => enter({ chargeDate: day })}
      >
        <CheckLine
          role="checkbox"
          label={`${repeatWording(period, storeTime(chargeDate))} 같은 내역으로 지출`}
          isChosen={repeats}
          onPress={() => enter({ repeats: !repeats })}
        />
      </DateCard>
    </FormScreen>
  );
}

/**
 * Both `flexGrow` values are needed: `content` fills at least the height of the screen, and
 * `fields` takes what the card leaves over. Without either one the card would move up right under
 * the inputs.
 */
const styles = StyleSheet.create({
  // The card stands at the bottom but scrolls with the fields. Above the keyboard it would leave them no room.
  content: { flexGrow: 1 },
  fields: { flexGrow: 1, padding: 20 },
});
