import { StyleSheet, Text } from 'react-native';
import { BlueH50Button } from '#/ui/buttons/buttonKit';
import { Palette, Typography } from '#/ui/theme';
import { ThankYouModal } from '../../ThankYouModal';

interface LeadThankYouModalProps {
  isVisible: boolean;
  onPress: () => void;
  onModalHide: () => void;
}

export function LeadThankYouModal({ onPress, ...modal }: LeadThankYouModalProps) {
  return (
    <ThankYouModal
      {...modal}
      title="서비스 이용 감사드립니다!"
      button={<BlueH50Button text="확인" onPress={onPress} />}
    >
      <Text style={styles.text}>입력해주신 연락처로 영업일 기준 2일 이내에 연락드릴 예정입니다.</Text>
      <Text style={styles.text}>
        {'근태 서비스 이용은 급여 서비스와는 무관하게 계속 이용 가능하니 많은 이용 바랍니다 :)'}
      </Text>
    </ThankYouModal>
  );
}

const styles = StyleSheet.create({ text: { ...Typography.body1, textAlign: 'center', color: Palette.dark } });
