import { StyleSheet, Text, View } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { currentStoreId } from '#/core/storage/currentIds';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Palette, Typography } from '#/ui/theme';
import { useThankYou } from '../../useThankYou';
import { LeadPage } from '../LeadPage';
import { leaveFunnel } from '../leaving';
import { leadFormRecord, vontrelLeadForm, type LeadChoice, type LeadFormRecord } from './leadForm';
import { LeadSignUpForm } from './LeadSignUpForm';
import { LeadThankYouModal } from './LeadThankYouModal';

declare module '#/core/scenes' {
  interface SceneProps {
    leadStep8: LeadChoice;
  }
}

const sendLead = async (record: LeadFormRecord) => vontrelLeadForm(await currentStoreId(), record);

/** Takes the owner's contact details, so that a consultant can call about the payroll service. */
export function LeadStep8Screen(choice: LeadChoice) {
  const scene = useOwnScene();
  const { isSending, isThanking, sendAndThank, hideThanks } = useThankYou(sendLead);
  return (
    <LeadPage onClose={leaveFunnel}>
      <View style={styles.column}>
        <Text accessibilityRole="header" style={styles.heading}>
          회원 가입하기
        </Text>
        <Text style={styles.text}>입력하신 일정에 맞춰 담당 컨설턴트가 전화드려, 세팅을 도와드릴게요!</Text>
        <LeadSignUpForm
          buttonTitle="회원가입 완료"
          onPressConfirm={(values) => sendAndThank(leadFormRecord(values, choice))}
        />
      </View>
      <LoadingOverlay visible={isSending} />
      <LeadThankYouModal
        isVisible={isThanking}
        onPress={hideThanks}
        onModalHide={() => scene.replaceWith('dashboard')}
      />
    </LeadPage>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 8, marginHorizontal: 39 },
  heading: { ...Typography['font-23-bold'], color: Palette.black },
  text: { ...Typography.body2, color: Palette.battleshipGrey },
});
