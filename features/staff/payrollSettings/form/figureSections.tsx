/** The sections that show figures, or take amounts. */
import { StyleSheet, Text, View } from 'react-native';
import type { PayrollCustomColumnValue } from '#/api/clients/payrollTax';
import { numberOf, textOf } from '#/core/serverValues';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { Palette, Typography } from '#/ui/theme';
import { fieldStyles } from '../../terms/form/formParts';
import type { ChangeSettings, SettingFacts, Settings } from '../settings';
import { NoteBox } from './NoteBox';
import { notes } from './notes';
import { SettingSection, SettingTitle } from './parts';

interface Numbered {
  number: number;
}

/**
 * Stands apart from `SettingSection`, because title and value share one row here instead of lying
 * above one another.
 */
export function FactLine({ title, value }: { title: string; value: string }) {
  return (
    <View style={styles.factLine}>
      <View style={styles.factTitle}>
        <SettingTitle>{title}</SettingTitle>
      </View>
      <Text style={styles.grey}>{value}</Text>
    </View>
  );
}

/**
 * The text of a line is also its React key, so the lines handed in must differ from one another.
 * An empty list is drawn as one line, 없음.
 */
function ListSection({ title, lines }: { title: string; lines: string[] }) {
  return (
    <SettingSection title={title}>
      {(lines.length > 0 ? lines : ['없음']).map((line) => (
        <Text key={line} style={styles.grey}>{`- ${line}`}</Text>
      ))}
    </SettingSection>
  );
}

/**
 * `countByRelation` gives each label once, which keeps the lines distinct. An entry with the key
 * 형제자매 and the value 1 becomes the line "형제자매: 1명".
 */
export function DependentsSection({ number, dependentArray }: Numbered & Pick<SettingFacts, 'dependentArray'>) {
  const lines = dependentArray.map(({ key, value }) => `${key}: ${value}명`);
  return <ListSection title={`${number}.  피부양자(직원이 직원앱에서 직접 입력)`} lines={lines} />;
}

export function FamilySection({
  number,
  dependencyNum,
  underTwenty,
}: Numbered & Pick<SettingFacts, 'dependencyNum' | 'underTwenty'>) {
  // `dependencyNum` is taken to include the children, so the second line is the difference: 3
  // dependants with 1 child give 1명 and 2명.
  const lines = [`7세 ~ 20세 이하 자녀 수: ${underTwenty}명`, `그 외: ${dependencyNum - underTwenty}명`];
  // At zero the lines are dropped, so that the list shows 없음 and not two counts of 0.
  return <ListSection title={`${number}.  원천세 공제대상 가족의 수`} lines={dependencyNum > 0 ? lines : []} />;
}

/**
 * Spread into both kinds of amount field, so that unit and look stay the same. Props written after
 * the spread would override it.
 */
const amountField = { suffix: ' 원', style: [fieldStyles.rule, fieldStyles.text] };

interface ColumnSectionProps extends Numbered, Pick<PayrollCustomColumnValue, 'name' | 'value'> {
  index: number;
  /**
   * An emptied field reports undefined; `index` tells which column it belongs to.
   */
  changeDeductValue: (amount: number | undefined, index: number) => void;
}

/**
 * A value without text is passed on as undefined, so its field starts empty instead of showing a
 * number. Negative amounts are allowed here, unlike in `RemunerationSection`.
 */
export function ColumnSection({ number, name, value, index, changeDeductValue }: ColumnSectionProps) {
  return (
    <SettingSection title={`${number}. ${textOf(name)}`}>
      <AmountInput
        {...amountField}
        allowsNegative
        accessibilityLabel={textOf(name)}
        amount={textOf(value) === '' ? undefined : numberOf(value)}
        onChangeAmount={(amount) => changeDeductValue(amount, index)}
      />
    </SettingSection>
  );
}

interface RemunerationSectionProps extends Numbered {
  /**
   * The name must be a key of Settings that ends in Amount and also a key of `notes`, since it is
   * used for both.
   */
  name: Extract<keyof Settings, `${string}Amount`>;
  amount: number | undefined;
  change: ChangeSettings;
}

export function RemunerationSection({ number, name, amount, change }: RemunerationSectionProps) {
  // One name yields three things: the explanation, the title that is also the label of the input,
  // and the key under which a typed amount is sent. An emptied field sends undefined, which the
  // save turns into 0.
  const note = notes[name];
  return (
    <SettingSection title={`${number}. ${note.title}(자동계산됨)`}>
      <AmountInput
        {...amountField}
        accessibilityLabel={note.title}
        amount={amount}
        onChangeAmount={(typed) => change({ [name]: typed })}
      />
      <NoteBox note={note} />
    </SettingSection>
  );
}

const styles = StyleSheet.create({
  factLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 28 },
  factTitle: { minWidth: 112, marginRight: 8 },
  grey: { ...Typography['font-15'], flexShrink: 1, color: Palette.battleshipGrey },
});
