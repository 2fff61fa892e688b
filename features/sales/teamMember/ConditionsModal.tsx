import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';
import { PageModal } from '../frame/PageModal';
import { WideButton } from '../frame/WideButton';
import { CheckedLine } from './CheckedLine';
import { conditions } from './legalTexts';
import { InfoLine } from './PrivacyTip';

interface ConditionsModalProps {
  isVisible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

const title = '영업사원/상담사 정보조회 권한 요청';

/** The last look at the conditions before an invitation is sent. */
export function ConditionsModal({ isVisible, onConfirm, onCancel }: ConditionsModalProps) {
  return (
    <PageModal title={title} hasTitleInHeader={false} isVisible={isVisible} onPressClose={onCancel}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <InfoLine text="아래 사항들을 한번더 확인해보세요!" fontSize={15} />
        {conditions.map((condition) => (
          <CheckedLine key={condition.text} {...condition} />
        ))}
        <View style={styles.buttons}>
          <WideButton text="네, 권한요청하기" onPress={onConfirm} />
          <WideButton text="취소" isCancel onPress={onCancel} />
        </View>
      </ScrollView>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 22, padding: 20 },
  title: { fontFamily: nanumSquare.bold, fontSize: 20, lineHeight: 28, color: Palette.black },
  buttons: { gap: 10, marginTop: 'auto' },
});
