/*
 * Draws the notice that precedes switching on a biometric sensor, worded for a face or a
 * fingerprint. The button and the close cross only report the choice through callbacks; visibility
 * stays with the owner, who must set isVisible to false to close the popup.
 */
import { StyleSheet, Text, View } from 'react-native';
import { YellowBigButton } from '#/ui/buttons/buttonKit';
import BasicModal from '#/ui/modals/modalKit';
import { Palette, Typography } from '#/ui/theme';
import { BIOMETRIC_TYPE, type KindName } from '../biometrics/biometricKinds';
import { KindIcon } from '../biometrics/KindIcon';
import { NavBarCloseButton } from '../frame/NavBarButtons';

interface BiometricNoticeModalProps {
  kind: KindName;
  isVisible: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /**
   * Reaches BasicModal through the modal rest props, together with isVisible. useNotice settles
   * its promise in this callback, so if it were dropped the code that waits for an answer would
   * never go on.
   */
  onModalHide: () => void;
}

/** Warns that everybody whom the phone knows will get in. */
export function BiometricNoticeModal({ kind, onConfirm, onClose, ...modal }: BiometricNoticeModalProps) {
  // Each kind other than 'FaceID' gets the fingerprint word.
  const word = kind === 'FaceID' ? '얼굴' : '지문';
  const title = `현재 휴대폰에 등록되어 있는 모든 ${word} 정보로 조르벨 서비스 이용이 가능합니다.`;
  return (
    <BasicModal accessibilityLabel={title} {...modal}>
      <View style={styles.content}>
        <KindIcon kind={kind} size={54} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.note}>{`반드시 본인의 ${word}만 등록하시기 바랍니다.`}</Text>
      </View>
      <YellowBigButton text={`${BIOMETRIC_TYPE[kind].text} 설정하기`} onPress={onConfirm} />
      <View style={styles.close}>
        <NavBarCloseButton onPress={onClose} />
      </View>
    </BasicModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, marginTop: 20, marginBottom: 30 },
  title: { ...Typography.subtitle1, lineHeight: 28, textAlign: 'center', color: Palette.black },
  note: { ...Typography.body2, textAlign: 'center', color: Palette.battleshipGrey },
  close: { position: 'absolute', top: 13, right: 13 },
});
