/*
 * Shows the typed address abroad once more and asks whether it is right. It keeps no state: the
 * answer goes out through onAnswer, and the hiding of the modal is reported separately.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { CancelOkModal } from '#/ui/modals/CancelOkModal';
import { ModalTextStyles } from '#/ui/modals/popupStyles';
import { Palette } from '#/ui/theme';
import { mobileNumberText, type GlobalForm } from './globalForm';

interface ConfirmAddressModalProps {
  isVisible: boolean;
  form: GlobalForm;
  /**
   * True for yes, false for no. The modal does not hide itself; the caller does that through
   * isVisible.
   */
  onAnswer: (isConfirmed: boolean) => void;
  /**
   * Carries no answer, so a caller that acts on it has to remember what onAnswer said.
   */
  onModalHide: () => void;
}

export function ConfirmAddressModal({ isVisible, form, onAnswer, onModalHide }: ConfirmAddressModalProps) {
  // Label and value pairs, in the order shown. The list is fixed, which is why the index can serve
  // as key. A country not chosen, or one without a name, shows as "-", while an empty second
  // address line leaves its value blank.
  const lines = [
    [strings.addressLine1, form.address1],
    [strings.addressLine2, form.address2],
    [strings.cityName, form.cityName],
    [strings.stateProvinceRegion, form.region],
    [strings.country, form.countryInfo?.country_name || '-'],
    [strings.zip, form.zip],
    [strings.mobileNumber, mobileNumberText(form)],
  ];
  return (
    <CancelOkModal
      isVisible={isVisible}
      onModalHide={onModalHide}
      noClose
      buttonContainer={styles.buttons}
      cancelText={strings.no}
      cancelBgColor="#9ea5ad"
      cancelTextColor={Palette.white}
      onPressCancel={() => onAnswer(false)}
      okText={strings.yes}
      onPressButton={() => onAnswer(true)}
    >
      <View style={ModalTextStyles.oneButtonModalContent}>
        <Text accessibilityRole="header" style={ModalTextStyles.oneButtonModalTitle}>
          {strings.confirmAddress}
        </Text>
        <View style={ModalTextStyles.twoButtonBox}>
          {lines.map(([label, value], index) => (
            <View key={index} style={ModalTextStyles.twoButtonBoxItem}>
              <Text style={ModalTextStyles.twoButtonAddressTitle}>{label}</Text>
              <Text style={ModalTextStyles.twoButtonAddressContent}>{value}</Text>
            </View>
          ))}
        </View>
        <Text style={ModalTextStyles.twoButtonModalInfo}>*{strings.incorrectAddressWarning}</Text>
      </View>
    </CancelOkModal>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 10 } });
