/*
 * Tells the user that something is finished, with texts chosen by a subject name and one button to
 * confirm. The button just calls `hideModal`; the popup leaves when its owner sets
 * `isModalVisible` to false, and `onModalHide` follows once it has gone. No handler is given for a
 * press beside the box or the back key, so these do not close it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { fontFamily, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';
import { ModalTextStyles, popupStyles } from './popupStyles';

/**
 * Compares the exact name. An unknown subject is no error: both texts are empty and the popup
 * shows little more than its button.
 */
function textsOf(subject: string): { title: string; text: string } {
  if (subject === 'walkThrough') {
    return { title: strings.walkThroughCompleteModalTitle, text: strings.walkThroughCompleteModalDesc };
  }
  if (subject === 'transferComplete') {
    // The text is empty but its element is still rendered, so its margins of 8 and 30 keep the
    // title apart from the button.
    return { title: '이체가 완료되었습니다.\n 직원들에게 급여가 지급될 예정입니다.', text: '' };
  }
  return { title: '', text: '' };
}

interface CompleteModalProps {
  isModalVisible: boolean;
  /** The button was pressed. */
  hideModal?: () => void;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  /** "walkThrough" or "transferComplete"; any other has no text. */
  subject?: string;
  /** The title stands above the content, in a lighter style. */
  onTopTitle?: boolean;
}

export function CompleteModal({
  isModalVisible,
  hideModal,
  onModalHide,
  subject = 'walkThrough',
  onTopTitle = false,
}: CompleteModalProps) {
  // The default subject stands in for undefined only; an empty string counts as an unknown subject
  // and gives no texts.
  const { title, text } = textsOf(subject);
  // An empty title becomes undefined as the label, so that screen readers fall back to the content
  // instead of being given an empty name.
  return (
    <BaseModal
      isVisible={isModalVisible}
      onModalHide={onModalHide}
      backdropColor={Palette.modalBackdrop}
      backdropOpacity={0.4}
      contentStyle={popupStyles.content}
      accessibilityLabel={title || undefined}
    >
      {onTopTitle && <Text style={[styles.title, styles.topTitle]}>{title}</Text>}
      <View style={ModalTextStyles.oneButtonModalContent}>
        {!onTopTitle && <Text style={styles.title}>{title}</Text>}
        <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
          {text}
        </Text>
      </View>
      <FButton
        rounded
        style={popupStyles.button}
        bgColor={Palette.deepSkyBlue}
        activeBgColor={Palette.deepSkyBlue}
        onPress={hideModal}
      >
        <FButton.MainText>{strings.confirm}</FButton.MainText>
      </FButton>
    </BaseModal>
  );
}

/**
 * `topTitle` is applied after `title`, so its normal weight and its colour win over the bold dark
 * ones, while size and centring stay.
 */
const styles = StyleSheet.create({
  title: { fontFamily, fontSize: 20, fontWeight: 'bold', color: Palette.dark, textAlign: 'center' },
  topTitle: { fontWeight: 'normal', lineHeight: 26, color: '#303f4f' },
  text: { marginTop: 8, marginBottom: 30, fontFamily, fontSize: 15, lineHeight: 23, textAlign: 'center' },
});
