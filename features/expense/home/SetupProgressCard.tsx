/*
 * Turns the server's flags into a list of setup steps and shows how many are done. The table of
 * settings gives the texts and names the flag to read, loadSteps joins the two, and the card hides
 * itself once no step is open.
 */
import { required } from '#/core/serverValues';
import { SetupProgressBox, type SetupStep } from '#/domain/home/SetupProgressBox';
import { useCardLoad, type CardProps } from '#/domain/home/useCardLoad';
import { getIsStoreSetting } from '../service/home';
import { payloadOf } from '../service/storeCall';
import { ExpenseHomeCardStyles as cardStyles } from './cards/ExpenseHomeCardStyles';

/**
 * The steps keep this order. A press is reported by index and not by flag, so check the handler
 * before moving an entry.
 */
const settings = [
  { title: '내 사업자 정보 입력하기', description: '(사업자등록정보)', flag: 'storeInfoSetting' },
  { title: '국세청 홈택스 연동', description: '(거래처/품목정보 자동연동)', flag: 'hometaxSyncSetting' },
  { title: '인터넷 뱅킹 입출금 내역 연동', description: '(미수금 / 현금흐름 분석)', flag: 'bankSetting' },
  { title: '신용카드 결제내역 연동', description: '(결제 여부, 현금흐름 분석)', flag: 'cardSetting' },
  { title: '포트원(아임포트) API 연동', description: '(신용카드 매출 상세내역 확인)', flag: 'portoneSetting' },
] as const;

async function loadSteps(): Promise<SetupStep[]> {
  const status = required(payloadOf(await getIsStoreSetting()));
  // A flag that is missing or null counts as not done.
  return settings.map(({ flag, ...texts }) => ({ ...texts, isDone: Boolean(status[flag]) }));
}

interface SetupProgressCardProps extends CardProps {
  onPressStepCard: (index: number) => void;
}

/** Leads to the sources that are not linked yet, and goes when all are. */
export function SetupProgressCard({ refreshing, onPressStepCard }: SetupProgressCardProps) {
  const { value: steps = [] } = useCardLoad(loadSteps, refreshing);
  const done = steps.filter(({ isDone }) => isDone).length;
  // Also true before the first load, when both are 0, which keeps 0 / 0 out of the progress below.
  // With 3 of 5 done the progress is 0.6.
  if (done === steps.length) return null;
  return (
    <SetupProgressBox
      progress={done / steps.length}
      steps={steps}
      onPressStepCard={onPressStepCard}
      style={cardStyles.settingProgressContainer}
    />
  );
}
