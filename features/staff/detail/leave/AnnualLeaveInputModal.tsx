import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';
import { PopupForm } from '../view/PopupForm';
import { leaveUnit, type LeaveBalance } from './leaveBalance';

interface LeaveEntryProps extends LeaveBalance {
  saveVacationLimit: (vacationLimit: number | undefined) => void;
  closeInputModalVisible: () => void;
}

const title = '잔여연차를 입력해주세요.';

export function AnnualLeaveInputModal({
  isInputModalVisible,
  ...entry
}: LeaveEntryProps & { isInputModalVisible: boolean }) {
  return (
    <BaseModal isVisible={isInputModalVisible} avoidKeyboard accessibilityLabel={title}>
      <LeaveEntry {...entry} />
    </BaseModal>
  );
}

/** Begins with the balance each time the popup opens. */
function LeaveEntry({ annualLeaveType, annualCount, saveVacationLimit, closeInputModalVisible }: LeaveEntryProps) {
  const [vacationLimit, setVacationLimit] = useState(annualCount || undefined);
  const changeVacationLimit = (typed = 0) => setVacationLimit(typed);
  return (
    <PopupForm title={title} onSave={() => saveVacationLimit(vacationLimit)} onClose={closeInputModalVisible}>
      <View style={styles.line}>
        <AmountInput
          accessibilityLabel="잔여연차"
          decimals={2}
          amount={vacationLimit}
          onChangeAmount={changeVacationLimit}
          style={[styles.text, styles.field]}
        />
        <Text style={styles.text}>{leaveUnit(annualLeaveType)}</Text>
      </View>
    </PopupForm>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: Palette.deepSkyBlue },
  text: { ...Typography['font-20'], color: Palette.dark },
  field: { flex: 1, minWidth: 0, height: 48, textAlign: 'center' },
});
