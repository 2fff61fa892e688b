/*
 * Frames a picker with a title bar, a line that tells the chosen period and a button that applies
 * it. The popup keeps no state: the picker inside reports to the owner, who passes the resulting
 * text back as `period`. That text alone decides whether the button works, so an owner must leave
 * it out until there is something to apply.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { CloseIcon } from '#/ui/modals/CloseIcon';
import { BoldCardText } from '#/ui/text/BoldCardText';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';

interface PeriodPopupProps {
  isVisible: boolean;
  /** Under the title. */
  header?: ReactNode;
  /** The picker. */
  children: ReactNode;
  /** The period chosen so far; without one there is nothing to apply. */
  period?: string;
  /**
   * The popup does not hide itself; the owner has to set `isVisible` to false here.
   */
  onClose: () => void;
  /**
   * Passes no period along, as the owner holds it. Closing afterwards is the owner's job too;
   * `PeriodMonthPicker` does it right after applying.
   */
  onApply: () => void;
}

/** The popup in which a period of time is picked and applied. Only its two buttons close it. */
export function PeriodPopup({ isVisible, header, children, period, onClose, onApply }: PeriodPopupProps) {
  // An empty `period` counts like a missing one: the hint takes the place of the text, and the
  // button is disabled and pale.
  return (
    <BaseModal isVisible={isVisible} boxStyle={styles.box} accessibilityLabel={strings.dateRangeSetup}>
      <View style={styles.header}>
        <Text style={styles.title} accessibilityRole="header">
          {strings.dateRangeSetup}
        </Text>
        {header}
        <CloseIcon onPress={onClose} picture={ImageAssets.btn_navi_closed} pictureStyle={styles.closePicture} />
      </View>
      <View style={styles.picker}>{children}</View>
      <Text style={styles.period} aria-live="polite">
        {period ? (
          <>
            <BoldCardText>{`${strings.selectedDateRange}: `}</BoldCardText>
            {period}
          </>
        ) : (
          <Text style={styles.hint}>{strings.chooseStartAndEndDateRange}</Text>
        )}
      </Text>
      <FButton
        rounded
        disable={!period}
        bgColor={period ? Palette.deepSkyBlue : Palette.lightPeriwinkle}
        activeBgColor={Palette.deepSkyBlue}
        style={styles.button}
        containerStyle={styles.buttonRow}
        onPress={onApply}
      >
        <FButton.CommonText>{strings.dateRangeSelection}</FButton.CommonText>
      </FButton>
    </BaseModal>
  );
}

/**
 * The box leaves 16 on each side of a narrow screen and stops growing at 420: a width of 375 gives
 * 343. The picker's height is fixed, so the box does not jump when its content changes. The month
 * picker needs 60 for the year header, 3 × 69 for its tiles and 2 × 8 for the gaps, 283 in all,
 * and so just fits into 284; a taller tile needs a taller picker.
 */
const styles = StyleSheet.create({
  box: { width: DEVICE_SCREEN.PORTRAIT.width - 32, maxWidth: 420, alignSelf: 'center' },
  header: { height: 92, paddingHorizontal: 16, justifyContent: 'center', gap: 8, backgroundColor: Palette.deepSkyBlue },
  title: { fontFamily, fontSize: 16, fontWeight: fontWeight('600'), color: Palette.white },
  closePicture: { width: 34, height: 34, tintColor: Palette.white },
  picker: { height: 284, paddingHorizontal: 12 },
  period: { fontFamily, fontSize: 14, lineHeight: 26, marginVertical: 9, textAlign: 'center', color: '#2d4150' },
  hint: { color: '#afafb3' },
  button: { height: 50 },
  buttonRow: { marginHorizontal: 12, marginBottom: 12 },
});
