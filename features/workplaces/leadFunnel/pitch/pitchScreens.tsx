/** The six pages that say what the payroll service does. It is offered in Korea only. */
import { StyleSheet, Text, View } from 'react-native';
import { Bold } from '../Bold';
import type { FunnelProps } from '../leaving';
import { Aside, ClosingLine, Figure, PitchPage, Sentence } from './PitchPage';

declare module '#/core/scenes' {
  interface SceneProps {
    leadStep1: FunnelProps;
    leadStep2: FunnelProps;
    leadStep3: FunnelProps;
    leadStep4: FunnelProps;
    leadStep5: FunnelProps;
    leadStep6: FunnelProps;
  }
}

export function LeadStep1Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={1} funnel={funnel}>
      <Sentence isLeft>
        “월말마다 <Bold>근무기록을 맞춰 보느라</Bold>
        {'\n하루가 다 가요.”'}
      </Sentence>
      <Sentence isLeft>
        {'“주휴수당에 야간수당까지,\n'}
        <Bold>급여를 맞게 계산했는지</Bold> 늘 불안해요.”
      </Sentence>
      <Sentence isLeft>
        “해마다 바뀌는 <Bold>노동법</Bold>
        {'을\n제가 다 챙길 수가 없어요.”'}
      </Sentence>
      <ClosingLine isLeft>{'이 고민, 한 번에\n해결할 수 없을까요?'}</ClosingLine>
    </PitchPage>
  );
}

export function LeadStep2Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={2} funnel={funnel}>
      <View>
        <Sentence>
          <Bold>지금까지 본트렐이 자동화한 급여 업무</Bold>
        </Sentence>
        <Figure>
          4가지<Text style={styles.suffix}> 모두</Text>
        </Figure>
      </View>
      <View>
        <Sentence>
          <Bold>매달 사장님께 남은 일</Bold>
        </Sentence>
        <Figure>승인 1번</Figure>
      </View>
      <ClosingLine>{'계산, 이체, 신고, 납부까지\n자동으로 해드릴게요.'}</ClosingLine>
    </PitchPage>
  );
}

export function LeadStep3Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={3} funnel={funnel}>
      <ClosingLine>{'이미 많은 사장님들이\n본트렐과 함께하고 있어요.'}</ClosingLine>
    </PitchPage>
  );
}

export function LeadStep4Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={4} funnel={funnel}>
      <Sentence>
        {'담당 컨설턴트가\n'}
        <Bold>우리 사업장의 급여 방식</Bold>
        {'을\n듣고 그대로 세팅해 드려요.'}
      </Sentence>
      <Aside>
        (수당과 공제까지 <Bold>지금 쓰시는 기준 그대로</Bold>)
      </Aside>
      <ClosingLine>{'어려운 설정은 맡기고\n바로 시작하세요.'}</ClosingLine>
    </PitchPage>
  );
}

export function LeadStep5Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={5} funnel={funnel}>
      <Sentence>
        {'앱에서 '}
        <Bold>급여대장을 승인</Bold>
        {'하시면\n'}
        <Bold>이체, 세금 신고, 명세서 발송</Bold>
        {'이 끝나요.'}
      </Sentence>
      <ClosingLine>{'월급날 할 일은\n승인 한 번이면 충분해요.'}</ClosingLine>
    </PitchPage>
  );
}

export function LeadStep6Screen(funnel: FunnelProps) {
  return (
    <PitchPage page={6} funnel={funnel}>
      <Sentence>
        <Bold>원천세와 4대보험 신고</Bold>
        {'는\n제휴 회계법인이 맡아 드려요.'}
      </Sentence>
      <Aside>(신고가 포함된 서비스를 선택하신 경우)</Aside>
      <ClosingLine>{'신고 기한은 잊고\n사업에만 집중하세요.'}</ClosingLine>
    </PitchPage>
  );
}

const styles = StyleSheet.create({ suffix: { fontSize: 18 } });
