/*
 * Draws the two setup steps with their progress, or nothing while they load and once both are
 * done.
 */
import { StyleSheet } from 'react-native';
import { SetupProgressBox } from '#/domain/home/SetupProgressBox';
import type { CardProps } from '#/domain/home/useCardLoad';
import { useSalesSetup } from './useSalesSetup';

/** Leads the owner of a new workplace to its first sales staff and its first manager. */
export function SalesSetupProgressCard({ refreshing }: CardProps) {
  // useSalesSetup reads index 0 as the guide and any other as the invitation, so the steps below
  // must keep their order.
  const { isShown, isLoading, progress, hasStaff, hasManager, onPressStepCard } = useSalesSetup(refreshing);
  // isShown is true from the start; without the check of isLoading the card would flash up with
  // both steps open.
  if (!isShown || isLoading) return null;
  return (
    <SetupProgressBox
      progress={progress}
      steps={[
        { title: '팀원에게 앱설치 가이드 발송', description: '(영업사원/상당사용 퀜드릭스 앱)', isDone: hasStaff },
        { title: '조회권한 요청 및 관리자 초대', description: '(통화기록, 연락처 정보등)', isDone: hasManager },
      ]}
      onPressStepCard={onPressStepCard}
      style={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { minHeight: 392 } });
