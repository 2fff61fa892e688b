import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { SegmentedTabs } from '#/ui/choices/SegmentedTabs';
import { DatePicker } from '#/ui/datePicker/DatePicker';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';
import { PopupForm } from '../view/PopupForm';
import { HireIndex } from './statusDraft';
import type { useEmploymentStatus } from './useEmploymentStatus';

const title = '재직상태를 변경하시겠습니까?';
const statuses = ['재직중', '휴직', '퇴직'];
const startLabels = ['입사일', '휴직 시작일', '퇴사일'];

export function EmploymentStatusModal({
  isHireModalVisible,
  selectedHireIndex,
  startDate,
  endDate,
  onHireTabPress,
  changeStartDate,
  changeEndDate,
  saveHireStatus,
  closeHireModal,
}: ReturnType<typeof useEmploymentStatus>['modal']) {
  return (
    <BaseModal isVisible={isHireModalVisible} accessibilityLabel={title}>
      <PopupForm title={title} onSave={saveHireStatus} onClose={closeHireModal}>
        <SegmentedTabs values={statuses} selectedIndex={selectedHireIndex} onChange={onHireTabPress} height={44} />
        <DayField label={startLabels[selectedHireIndex] ?? ''} date={startDate} onPick={changeStartDate} />
        {selectedHireIndex === HireIndex.leave && (
          <DayField label="휴직 종료일" date={endDate} onPick={changeEndDate} />
        )}
      </PopupForm>
    </BaseModal>
  );
}

function DayField({ label, date, onPick }: { label: string; date: number; onPick: (day: Date) => void }) {
  return (
    <>
      <Text style={styles.label}>{label}</Text>
      <DatePicker
        date={date}
        dateFactory={storeTime}
        format={strings.YYYY_M_D}
        accessibilityLabel={`${label} ${storeTime(date).format(strings.YYYY_M_D)}`}
        placeholder={strings.input}
        confirmBtnText={strings.confirm}
        cancelBtnText={strings.cancel}
        iconSource={ImageAssets.icEvent}
        onDateChange={(_text, day) => onPick(day)}
        style={styles.field}
        customStyles={{ dateInput: styles.box, dateText: styles.date }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: { ...Typography.subtitle3, marginTop: 20, color: Palette.battleshipGrey },
  field: { alignSelf: 'stretch', borderBottomWidth: 1, borderBottomColor: Palette.deepSkyBlue },
  box: { alignItems: 'flex-start', paddingHorizontal: 0, borderWidth: 0 },
  date: { fontSize: 16 },
});
