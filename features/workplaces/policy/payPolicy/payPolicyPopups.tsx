/*
 * Holds the two popups of the pay policy editor: one settles the month of a period from the 1st,
 * the other shows the choice before it is saved. Neither keeps state; visibility and handlers come
 * from the owner, and the wording of periods comes from payChoice.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { OneButtonModal } from '#/ui/modals/OneButtonModal';
import { ModalTextStyles } from '#/ui/modals/popupStyles';
import { TwoButtonModal } from '#/ui/modals/TwoButtonModal';
import { Palette, Typography } from '#/ui/theme';
import { dayOrdinal } from '../policyTexts';
import { monthSideText, periodText, type MonthSide, type PayChoice } from './payChoice';

interface MonthChoicePopupProps {
  isVisible: boolean;
  onChoose: (side: MonthSide) => void;
}

/** Asks whether a period from the 1st is the month before the pay day's or that month itself. */
export function MonthChoicePopup({ isVisible, onChoose }: MonthChoicePopupProps) {
  // Both buttons are answers. The cancel button reports the current month and doesn't call
  // anything off, so its handler must not be treated as a dismissal.
  return (
    <TwoButtonModal
      isVisible={isVisible}
      noClose
      rounded
      buttonContainer={styles.answers}
      okText={monthSideText('prev')}
      Text14
      onPressButton={() => onChoose('prev')}
      cancelText={monthSideText('curr')}
      cancelText14
      cancelBgColor={Palette.midnight}
      onPressCancel={() => onChoose('curr')}
    >
      <PopupTitle text={strings.selectPayrollPeriod} />
    </TwoButtonModal>
  );
}

interface ConfirmationPopupProps {
  isVisible: boolean;
  choice: PayChoice;
  onConfirm: () => void;
  onClose: () => void;
  /**
   * Tied to the modal's onModalHide, apart from onConfirm and onClose, so the owner can act on the
   * hiding separately from the press that led to it.
   */
  onHidden: () => void;
}

/**
 * Rendered even before a day is chosen, so it has to cope with an open choice: a null payDate
 * falls back to 1, and periodText has a text for a missing start. With pay day 10 and start 16 it
 * shows the 10th of every month, and the previous 16th to the current 15th.
 */
export function ConfirmationPopup({ isVisible, choice, onConfirm, onClose, onHidden }: ConfirmationPopupProps) {
  return (
    <OneButtonModal
      isVisible={isVisible}
      okText={strings.agreeConfirm}
      onPressButton={onConfirm}
      onPressClose={onClose}
      onModalHide={onHidden}
    >
      <PopupTitle text={strings.selectedPayrollPeriodConfirmTitle} />
      <View style={styles.values}>
        <ChosenValue name={strings.payDay2} value={`${strings.everyMonth} ${dayOrdinal(choice.payDate ?? 1)}`} />
        <ChosenValue name={strings.payrollPeriod} value={periodText(choice)} />
      </View>
    </OneButtonModal>
  );
}

/**
 * Shared by both popups, which gives their titles the same look and the header role for screen
 * readers.
 */
function PopupTitle({ text }: { text: string }) {
  return (
    <View style={ModalTextStyles.oneButtonModalContent}>
      <Text accessibilityRole="header" style={[ModalTextStyles.oneButtonModalTitle, styles.centred]}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The value is nested in the outer Text, so name and value wrap as one paragraph while the value
 * keeps its own style.
 */
function ChosenValue({ name, value }: { name: string; value: string }) {
  return (
    <Text style={styles.name}>
      {`${name}: `}
      <Text style={styles.value}>{value}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 10 },
  centred: { textAlign: 'center' },
  values: { gap: 6, marginBottom: 24, padding: 16, borderRadius: 3, backgroundColor: Palette.whiteTwo },
  name: { ...Typography.body1, color: Palette.metallicBlue },
  value: { ...Typography.subtitle2, color: Palette.themeColor },
});
