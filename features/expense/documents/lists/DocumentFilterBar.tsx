import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { chosenState } from '#/ui/buttons/chosenState';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { ImageAssets } from '#/ui/images';
import { Palette } from '#/ui/theme';
import { ExpenseSearchField } from '../../frame/ExpenseSearchField';
import { documentListStyles as listStyles } from '../listKit/documentListStyles';
import type { Clock } from '../listKit/processSteps';
import type { DocumentListRoute } from '../processTabs/documentTabs';
import { customPeriod, kindChips, kindRows, periodChips, type DocumentFilter, type ListStatus } from './documentFilter';

interface DocumentFilterBarProps extends DocumentFilter {
  status: ListStatus;
  route: DocumentListRoute;
  clock: Clock;
  changeSearchName: (text: string) => void;
  onPressKind: (index: number) => void;
  onPressPeriod: (index: number) => void;
  changePeriodStartDate: (date: Date) => void;
  changePeriodEndDate: (date: Date) => void;
}

export function DocumentFilterBar({ status, route, clock, ...bar }: DocumentFilterBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.search}>
        <ExpenseSearchField
          placeholder="거래처 검색(사업자명, 사업자등록번호)"
          icon={ImageAssets.icSearch}
          value={bar.searchName}
          onChangeText={bar.changeSearchName}
        />
      </View>
      {kindRows(route, status).map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((index) => (
            <Chip
              key={index}
              text={kindChips[index]!.text}
              isChosen={index === bar.selectedKindIndex}
              onPress={() => bar.onPressKind(index)}
            />
          ))}
        </View>
      ))}
      <View style={styles.row}>
        {periodChips.map((text, index) => (
          <Chip
            key={text}
            text={text}
            isChosen={index === bar.selectedPeriodIndex}
            onPress={() => bar.onPressPeriod(index)}
          />
        ))}
      </View>
      {bar.selectedPeriodIndex === customPeriod && (
        <View style={[styles.row, styles.dates]}>
          <DateField name="시작일" clock={clock} date={bar.periodStartDate} onChange={bar.changePeriodStartDate} />
          <Text style={listStyles.ovalTabSelectText}>~</Text>
          <DateField
            name="종료일"
            clock={clock}
            date={bar.periodEndDate}
            minDate={clock(bar.periodStartDate).startOf('day').toDate()}
            onChange={bar.changePeriodEndDate}
          />
        </View>
      )}
    </View>
  );
}

function Chip({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(isChosen)}
      hitSlop={5}
      onPress={() => !isChosen && onPress()}
      style={isChosen ? listStyles.ovalTabSelectContainer : listStyles.ovalTabContainer}
    >
      <Text style={isChosen ? listStyles.ovalTabSelectText : listStyles.ovalTabText}>{text}</Text>
    </Pressable>
  );
}

interface DateFieldProps {
  name: string;
  clock: Clock;
  date: Date;
  minDate?: Date;
  onChange: (date: Date) => void;
}

function DateField({ name, clock, date, minDate, onChange }: DateFieldProps) {
  return (
    <DatePicker
      accessibilityLabel={`${name} ${clock(date).format(strings.YYYY_M_D)}`}
      date={date}
      minDate={minDate}
      dateFactory={clock}
      format={strings.YYYY_M_D}
      placeholder={strings.input}
      confirmBtnText={strings.confirm}
      cancelBtnText={strings.cancel}
      iconSource={ImageAssets.icEvent}
      onDateChange={(_text, chosen) => onChange(chosen)}
      customStyles={{
        dateTouchBody: listStyles.dateTouchBodyStyle,
        dateInput: listStyles.dateInputStyle,
        dateIcon: listStyles.dateIconStyle,
        dateText: listStyles.dateTextStyle,
        placeholderText: listStyles.placeholderTextStyle,
        disabled: listStyles.disabledStyle,
        btnTextConfirm: styles.confirm,
        btnTextCancel: styles.cancel,
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, paddingTop: 30 },
  search: { marginHorizontal: 20, marginBottom: 10 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: 10,
  },
  dates: { columnGap: 4, marginTop: 10 },
  confirm: { color: Palette.deepSkyBlue },
  cancel: { color: Palette.black },
});
