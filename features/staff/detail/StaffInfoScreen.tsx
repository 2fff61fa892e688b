/*
 * Builds one scene out of several hooks and plain functions, and holds no state of its own. The
 * loaded records reach the screen through profileFacts, employmentFacts and payFacts, which turn
 * them into display values for the profile block and the tabs, while the other hooks supply press
 * handlers, busy flags and modal props. The opener's fromRetirementPage splits the scene in two:
 * without it the status, alarm and annual leave actions are offered, with it they give way to a
 * delete button at the bottom.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { hasFullAuthority } from '#/core/roles';
import { popScene, type SceneProps } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { employmentFacts } from './employmentFacts';
import { AnnualLeaveInputModal } from './leave/AnnualLeaveInputModal';
import { useAnnualLeave } from './leave/useAnnualLeave';
import { payFacts } from './payFacts';
import { profileFacts } from './profileFacts';
import { authorityLabel } from './roles';
import type { StaffInfoProps } from './staffRecords';
import { EmploymentStatusModal } from './status/EmploymentStatusModal';
import { RetirementReviewModal } from './status/RetirementReviewModal';
import { useEmploymentStatus } from './status/useEmploymentStatus';
import { useRetirement } from './status/useRetirement';
import { useHostTasks } from './useHostTasks';
import { InfoType, useStaffActions } from './useStaffActions';
import { useStaffRecords } from './useStaffRecords';
import { ActionRow, AlarmAction, AnnualLeaveAction, StatusAction, WorkRecordAction } from './view/actions';
import { AuthorityButton } from './view/AuthorityButton';
import { InfoTabBar } from './view/InfoTabBar';
import { BasicRows, EmploymentRows, PayRows } from './view/infoTabs';
import { ProfileBlock } from './view/ProfileBlock';
import { StaffInfoHeader } from './view/StaffInfoHeader';

/**
 * Merges the staffInfo entry into the shared SceneProps interface. The screen's parameter is typed
 * by looking up SceneProps['staffInfo'], so dropping this block breaks that lookup.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    staffInfo: StaffInfoProps;
  }
}

/** One member of staff: who they are, how they are employed and paid, and what can be done about it. */
export function StaffInfoScreen(properties: SceneProps['staffInfo']) {
  // Comes first because the action, task, leave and status hooks below all take this same page
  // object, and so work on one set of records.
  const page = useStaffRecords(properties);
  const actions = useStaffActions(properties, page);
  const host = useHostTasks(properties.staff_id, page);
  const leave = useAnnualLeave(properties, page);
  const retirement = useRetirement(properties);
  // Needs retirement to exist already, since its openReview is handed in here; that is how a
  // change of status can lead to the review modal.
  const status = useEmploymentStatus(properties, page, retirement.openReview);

  // The records may lack roles, for instance before loading has finished, hence the optional
  // access below and the check of roles before the authority label is built.
  const { records } = page;
  const { roles } = records;
  const { infoType } = actions;
  const profile = profileFacts(records.profile);
  const employment = employmentFacts(records, properties);
  const isHire = !properties.fromRetirementPage;
  const isLocalOwner = hasFullAuthority(roles?.roleId);
  const isShowModify = isLocalOwner && isHire;
  // The edit button depends on the open tab. On the pay tab it is enough that the scene was not
  // opened from the retirement page; on the employment tab full authority is needed as well; on
  // the basic tab the result is always false.
  const canModify = infoType === InfoType.pay ? isHire : infoType === InfoType.employment && isShowModify;

  return (
    <Screen
      header={<StaffInfoHeader backAction={() => popScene()} />}
      isBusy={page.isLoading || actions.isSending || leave.isSending || status.isSending || retirement.isBusy}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {page.failed.length > 0 && !page.isLoading && <LoadFailed onRetry={page.reload} />}
        <ProfileBlock {...profile} isManager={properties.isManager} isPayOwner={properties.isPayOwner} />
        <ActionRow>
          {isHire && <StatusAction isHoliday={employment.isHoliday} onPress={status.onPressFire} />}
          <WorkRecordAction onPress={actions.onPressWorkRecord} />
          {isHire && <AlarmAction isAlarm={profile.isAlarm} onPress={actions.onPressBell} />}
          {isHire && <AnnualLeaveAction {...leave.balance} onPress={leave.showVacationLimitModal} />}
        </ActionRow>
        <AuthorityButton
          label={roles && isShowModify && !roles.isSamePerson ? authorityLabel(roles) : undefined}
          onPress={host.addOwnerFunc}
        />
        <InfoTabBar infoType={infoType} infoTypeFunc={actions.infoTypeFunc} />
        {infoType === InfoType.basic && <BasicRows {...profile} onPressPhone={actions.onPressPhone} />}
        {infoType === InfoType.employment && (
          <EmploymentRows
            {...employment}
            onPressContractPdf={actions.onPressContractPdf}
            onPressReport={host.onPressReport}
          />
        )}
        {infoType === InfoType.pay && <PayRows {...payFacts(records)} />}
      </ScrollView>
      {canModify && <BottomButton text="수정하기" onPress={actions.onPressModify} />}
      {!isHire && <BottomButton text="삭제하기" color={Palette.deleteStaffColor} onPress={actions.removeRetirePress} />}

      <EmploymentStatusModal {...status.modal} />
      <RetirementReviewModal {...retirement.modal} profile={profile} />
      <AnnualLeaveInputModal {...leave.modal} {...leave.balance} />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
