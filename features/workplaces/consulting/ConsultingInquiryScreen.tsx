/*
 * Draws the inquiry form and ties its fields to the state of useConsultingInquiry. What is typed
 * goes through enter as a change to one field, the name and phone number after cleaning, while the
 * size comes from a wheel picker and the workplace is only displayed. The footer button is
 * disabled until isComplete holds. After sending, a thank-you modal appears, and once it is hidden
 * the scene closes and passes a refresh to the scene that opened it.
 */
import { StyleSheet, Text } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { ColorButton } from '#/ui/buttons/ColorButton';
import { FormScreen } from '#/ui/layout/FormScreen';
import { Palette, Typography } from '#/ui/theme';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { MainButton } from '../MainButton';
import { ThankYouModal } from '../ThankYouModal';
import { ContactBox, CountBox, MessageBox, SizeBox, WorkplaceBox } from './inquiryBoxes';
import { readName, readPhone } from './inquiryFields';
import { useConsultingInquiry } from './useConsultingInquiry';

declare module '#/core/scenes' {
  // Merges with the interface in the scenes module, so scene.close below can pass these keys with
  // their types checked. It has no effect at run time.
  interface SceneRefresh {
    /** For the scene that opened the inquiry: the slide to show once that is sent, and whether to scroll to it. */
    sliderIndex: number;
    scrollTo: boolean;
  }
}

/** Asks the maker to introduce its service. */
export function ConsultingInquiryScreen() {
  const scene = useOwnScene();
  const { inqueryInfo, isComplete, enter, onSelectStoreScale, onSubmit, isSending, isThanking, hideThanks } =
    useConsultingInquiry();
  // The scene closes in onModalHide and not in the press on the button, which only calls
  // hideThanks; closing there would take the screen away while the modal is still on it. The count
  // and message rows hide the wheel picker when they are used, as it would otherwise stay open
  // beside the keyboard. A count of 0 or undefined is entered as an empty string, which CountBox
  // hands to its field as no amount.
  return (
    <FormScreen
      isBusy={isSending}
      contentStyle={styles.column}
      footer={<MainButton text={strings.submit} disabled={!isComplete} onPress={onSubmit} style={styles.button} />}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {strings.kelvoIntroductionContact}
      </Text>
      <Text style={styles.detail}>{strings.introductionContactDetail}</Text>
      <ContactBox
        label={`${strings.givenName}(${strings.realName})`}
        placeholder={strings.givenName}
        value={inqueryInfo.your_name}
        onChangeText={(text) => enter({ your_name: readName(text) })}
      />
      <ContactBox
        label={strings.cellPhoneNo}
        placeholder={strings.cellPhoneNo}
        keyboardType="numeric"
        value={inqueryInfo.tel_yournumber}
        onChangeText={(text) => enter({ tel_yournumber: readPhone(text) })}
      />
      <ContactBox
        label={strings.email}
        placeholder="name@example.com"
        keyboardType="email-address"
        autoCapitalize="none"
        value={inqueryInfo.your_email}
        onChangeText={(your_email) => enter({ your_email })}
      />
      <WorkplaceBox name={inqueryInfo.your_workplace} />
      <SizeBox size={inqueryInfo.menu_scale} onPress={onSelectStoreScale} />
      <CountBox
        count={inqueryInfo.number_workplace_number}
        onSelectStoreCount={WheelPicker.hide}
        onChangeStoreCount={(count) => enter({ number_workplace_number: count || '' })}
      />
      <MessageBox
        value={inqueryInfo.your_message}
        onFocus={WheelPicker.hide}
        onChangeText={(your_message) => enter({ your_message })}
      />
      <ThankYouModal
        isVisible={isThanking}
        title="문의가 접수되었습니다!"
        button={<ColorButton title="확인" onPress={hideThanks} />}
        onModalHide={() => scene.close({ needToUpdate: true, sliderIndex: 1, scrollTo: true })}
      >
        <Text style={styles.thanks}>
          {'성실히 답변 주신 내용들을 확인하고 있습니다. 확인 후 남겨주신 연락처로 인사드리겠습니다 :)'}
        </Text>
      </ThankYouModal>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10, padding: 16 },
  title: { ...Typography.h1, color: Palette.dark },
  detail: { ...Typography['font-15'], marginBottom: 14, lineHeight: 22, color: Palette.metallicBlue },
  button: { margin: 16 },
  thanks: { ...Typography.body2, textAlign: 'center', color: Palette.dark },
});
