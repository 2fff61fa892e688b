import { Image, StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { fontFamily, Palette } from '#/ui/theme';
import { WideButton } from '../frame/WideButton';

/** Asks the user to say which of the voices is the member of staff. */
export function SpeakerGuideModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  return (
    <BaseModal
      isVisible={isVisible}
      onPressOutside={onClose}
      accessibilityLabel={strings.selectSpeakerAnswerText}
      contentStyle={styles.content}
    >
      <Text style={styles.request}>{strings.selectSpeakerAnswerText}</Text>
      <Image source={ImageAssets.bitmap2} style={styles.picture} />
      <WideButton text={`${strings.confirmTitle} `} onPress={onClose} />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 30 },
  request: { marginHorizontal: 20, fontFamily, fontSize: 17, textAlign: 'center', color: Palette.black },
  picture: { width: 107, height: 200 },
});
