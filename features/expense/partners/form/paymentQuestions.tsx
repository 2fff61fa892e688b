/** The questions of the payment form. The blue part of each title says which way the money goes. */
import { StyleSheet, Text, View, type KeyboardTypeOptions } from 'react-native';
import { DropDown } from '#/ui/choices/DropDown';
import { ChoiceBox } from '../../documents/wizard/choiceBoxes';
import { wizardStyles } from '../../documents/wizard/wizardStyles';
import { expenseColors } from '../../frame/expenseColors';
import { paymentMethods } from '../billingType';
import { FormField } from './FormField';
import { formStyles } from './formStyles';

/**
 * A title in three parts, kept apart so that the middle one can have its own colour.
 */
interface Titled {
  titleNumber: string;
  highlightTitle: string;
  title: string;
}

interface TitledField extends Titled {
  keyboardType?: KeyboardTypeOptions;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
}

/**
 * The label is for display; the value is the code by which the chosen bank is found again.
 */
export interface BankItem {
  label: string;
  value: string;
}

/**
 * Gives the field the same words as the visible title, as one string. If the order of the parts
 * changes in one place, it must change in the other, or what is read aloud will differ from what
 * is seen.
 */
const wholeTitle = ({ titleNumber, highlightTitle, title }: Titled) => titleNumber + highlightTitle + title;

function NumberedTitle({ titleNumber, highlightTitle, title }: Titled) {
  return (
    <Text style={formStyles.title}>
      {titleNumber}
      <Text style={wizardStyles.accent}>{highlightTitle}</Text>
      {title}
    </Text>
  );
}

interface PaymentMethodChipsProps extends Titled {
  selectedIndexList: readonly number[];
  onPressItem: (index: number) => void;
}

/**
 * A method is known by its position in the shared list, so reordering that list changes what the
 * numbers held by the parent mean. With positions 0 and 2 selected, the first and third boxes are
 * marked. A press reports the position whether or not it is chosen, and the parent does the
 * toggling.
 */
export function PaymentMethodChips({ selectedIndexList, onPressItem, ...titled }: PaymentMethodChipsProps) {
  return (
    <View>
      <NumberedTitle {...titled} />
      <View style={styles.chips}>
        {paymentMethods.map(({ label }, index) => (
          <ChoiceBox
            key={label}
            role="checkbox"
            isChosen={selectedIndexList.includes(index)}
            onPress={() => onPressItem(index)}
            style={styles.chip}
          >
            <Text style={wizardStyles.text}>{label}</Text>
          </ChoiceBox>
        ))}
      </View>
    </View>
  );
}

/**
 * The title parts are taken out first, so that only props meant for the field are spread into it.
 */
export function HighlightedTitleInput({ titleNumber, highlightTitle, title, ...field }: TitledField) {
  const titled = { titleNumber, highlightTitle, title };
  return (
    <View>
      <NumberedTitle {...titled} />
      <FormField {...field} accessibilityLabel={wholeTitle(titled)} style={formStyles.underline} />
    </View>
  );
}

interface BankAccountInputProps extends TitledField {
  bankList: readonly BankItem[];
  /** Without one no bank shows: the account number must not seem to belong to the first of the list. */
  selectedBankType: string | undefined;
  onBankTypeChange: (code: string) => void;
}

/**
 * One question with two answers: a bank from the list and an account number, each with its own
 * handler. Changing one does not clear the other here.
 */
export function BankAccountInput({
  titleNumber,
  highlightTitle,
  title,
  bankList,
  selectedBankType,
  onBankTypeChange,
  ...field
}: BankAccountInputProps) {
  const titled = { titleNumber, highlightTitle, title };
  // The drop-down works with positions while the form keeps a code. For a list with the values a,
  // b and c, the code b gives 1. When no code is set, -1 is passed instead.
  const place = bankList.findIndex(({ value }) => value === selectedBankType);
  // An empty list disables the drop-down, but the number can still be typed. The underline belongs
  // to the row, so it runs unbroken below both parts.
  return (
    <View>
      <NumberedTitle {...titled} />
      <View style={[styles.account, formStyles.underline]}>
        <DropDown
          items={bankList}
          selectedIndex={selectedBankType === undefined ? -1 : Math.max(place, 0)}
          onChange={(code) => onBankTypeChange(code)}
          placeholder="은행"
          disabled={bankList.length === 0}
          style={styles.bank}
        />
        <View style={styles.divider} />
        <FormField {...field} accessibilityLabel={wholeTitle(titled)} style={styles.number} />
      </View>
    </View>
  );
}

/**
 * The bank loses its own border and side padding to sit on the shared underline, and the number
 * takes the width that is left.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 10 },
  chip: { flex: 1, height: 76, alignItems: 'center', justifyContent: 'center' },
  account: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bank: { width: 116, paddingHorizontal: 0, borderWidth: 0 },
  divider: { width: 1, height: 20, backgroundColor: expenseColors.grey },
  number: { flex: 1, minWidth: 0 },
});
