/** The sections in which something is chosen. */
import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '#/ui/choices/ChoiceRow';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { appliesText, incomeTypes, paidText, withholdingRatios } from '../../payRecords';
import type { ChangeSettings, Settings } from '../settings';
import { NoteBox } from './NoteBox';
import { notes, type Note } from './notes';
import { SettingSection } from './parts';

interface Changes {
  /**
   * Takes just the settings that differ; a section sends its own key and need not know the others.
   */
  change: ChangeSettings;
}

/**
 * Both values are places in the lists of payRecords. The save looks the chosen income type and
 * ratio up in the same lists, so their order decides what an index means on the screen and in the
 * request.
 */
export function IncomeTypeSection({
  incomeType,
  withHoldingIndex,
  change,
}: Changes & Pick<Settings, 'incomeType' | 'withHoldingIndex'>) {
  // The ratio tabs belong to the first income type and leave the screen with it. No change is sent
  // for `withHoldingIndex` then; the save leaves the ratio out by itself when the income type is
  // not 0.
  return (
    <>
      <SettingSection title="3. 소득유형">
        <View>
          {incomeTypes.map(({ label }, index) => (
            <ChoiceRow
              key={label}
              role="radio"
              title={label}
              isChosen={index === incomeType}
              onPress={() => change({ incomeType: index })}
            />
          ))}
        </View>
      </SettingSection>
      {incomeType === 0 && (
        <SettingSection title="3-1. 원천징수세율(3번에서 근로소득 선택시)">
          <SegmentedTabs
            values={withholdingRatios.map(({ label }) => label)}
            selectedIndex={withHoldingIndex}
            onChange={(index) => change({ withHoldingIndex: index })}
          />
          <NoteBox note={notes.withholding} />
        </SettingSection>
      )}
    </>
  );
}

interface TabsProps extends Changes {
  title: string;
  /**
   * The key under which the chosen tab is sent. The pattern admits just the keys of Settings that
   * end in Index, which hold numbers, so an insurance switch or an amount cannot be passed by
   * mistake.
   */
  name: Extract<keyof Settings, `${string}Index`>;
  index: number;
}

/**
 * False comes first, so tab 0 means that it does not apply and tab 1 that it does. `settingsOf`
 * and the save both treat 1 as true.
 */
const applicability = [false, true].map(appliesText);
/**
 * Here true comes first, the reverse of the list above: tab 0 is paid, tab 1 is not. `paidIndex`
 * in `settingsOf` and `index === 0` in the save rest on this order; swapping it here alone would
 * save the opposite of what is shown.
 */
const payment = [true, false].map(paidText);

/**
 * The computed key lets one component serve several settings: with the name `overseaWorkIndex`, a
 * press on the second tab sends `{ overseaWorkIndex: 1 }`.
 */
export function ApplicabilitySection({ title, name, index, note, change }: TabsProps & { note?: Note }) {
  return (
    <SettingSection title={title}>
      <SegmentedTabs values={applicability} selectedIndex={index} onChange={(chosen) => change({ [name]: chosen })} />
      {note && <NoteBox note={note} />}
    </SettingSection>
  );
}

/**
 * `companyPay` goes into the title for comparison and has no say in which tab is selected; that is
 * the person's own setting.
 */
export function AllowanceSection({ title, name, index, companyPay, change }: TabsProps & { companyPay: boolean }) {
  return (
    <SettingSection title={`${title}(사업장 설정값 : ${paidText(companyPay)})`}>
      <SegmentedTabs values={payment} selectedIndex={index} onChange={(chosen) => change({ [name]: chosen })} />
    </SettingSection>
  );
}

/**
 * Each row sends the opposite of the value it was drawn with, under its own key, so the three
 * insurances switch independently of one another.
 */
export function InsuranceSection({
  number,
  nationalPension,
  healthInsurance,
  hireInsurance,
  change,
}: Changes & Pick<Settings, 'nationalPension' | 'healthInsurance' | 'hireInsurance'> & { number: number }) {
  // An element and not a string, because one word is underlined. `SettingTitle` puts it inside a
  // Text, where a nested Text can add a style of its own.
  const title = (
    <>
      {`${number}.  직원이 가입된 보험을 `}
      <Text style={styles.underlined}>모두</Text> 선택하세요.
    </>
  );
  return (
    <SettingSection title={title}>
      <ChoiceRow
        role="checkbox"
        title="국민연금"
        isChosen={nationalPension}
        onPress={() => change({ nationalPension: !nationalPension })}
      />
      <NoteBox note={notes.nationalPension} />
      <ChoiceRow
        role="checkbox"
        title="건강보험/장기요양보험"
        isChosen={healthInsurance}
        onPress={() => change({ healthInsurance: !healthInsurance })}
      />
      <NoteBox note={notes.healthInsurance} />
      <ChoiceRow
        role="checkbox"
        title="고용보험"
        isChosen={hireInsurance}
        onPress={() => change({ hireInsurance: !hireInsurance })}
      />
      <NoteBox note={notes.hireInsurance} />
    </SettingSection>
  );
}

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
