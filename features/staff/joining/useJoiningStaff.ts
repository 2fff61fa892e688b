/*
 * Loads the people who are joining together with the user's role and the payroll links, and offers
 * the decisions on them. Approve, reject and remove all pass through decide, which checks the
 * role, asks where a question is given, sends the request and reloads. setTerms stays outside that
 * path and opens the editor with the role and links of the same load.
 */
import { getZorvelUserId, type StaffLink } from '#/api/clients/payrollTransfer';
import {
  deleteApplicants,
  getApplicants,
  getStaffList,
  joinRequestApproval,
  type StaffListItem,
  type WebApplicantRecord,
} from '#/api/clients/staff';
import { hasPermissions, ROLE_ID_TYPE } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { recordsOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { loadRoleId } from '#/domain/roles/loadRoleId';
import { alertNoPermission } from '#/domain/roles/permission';
import { ask, tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { nameOf } from '../lists/listedPeople';
import { withPayrollLink } from '../lists/payrollLinks';
import { useStaffLoad } from '../lists/useStaffLoad';
import { joiningSections, type JoiningSection } from './joiningSections';

interface JoiningStaff {
  storeId: string;
  /** What the signed-in user may do here. */
  roleId: number;
  sections: JoiningSection[];
  /**
   * Matched to a person only when their terms are opened.
   */
  links: readonly StaffLink[];
}

/**
 * The requests run one after another, and a failure in one fails the whole load, so the role,
 * people and links come from the same completed run.
 */
async function loadJoiningStaff(storeId: string): Promise<JoiningStaff> {
  const roleId = await loadRoleId(storeId);
  const { staffList } = await getStaffList({ type: 3, store_id: storeId });
  const { response } = await getZorvelUserId(storeId);
  const { data: applicants } = await getApplicants(storeId);
  const sections = joiningSections(recordsOf(staffList), recordsOf(applicants));
  return { storeId, roleId, sections, links: recordsOf(response?.storeStaffInfos) };
}

const deciders = [ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID];

const confirmRefusal = (name: string) =>
  ask(strings.formatString(strings.confirmJoinRequest, name), strings.requestDecline);

/** People on the way into the workplace, and what the owner decides about them. */
export function useJoiningStaff() {
  const { people: joining, isLoading, reload, ...load } = useStaffLoad(loadJoiningStaff);
  const { isSending, send } = useSending();

  /** Lets an allowed user decide, one decision at a time. The list is loaded anew also after a failure: it shows how things stand. */
  const decide = async (carryOut: (storeId: string) => Promise<unknown>, confirm?: () => Promise<boolean>) => {
    // Nothing can be decided before the first load is done or while a reload runs.
    if (!joining || isLoading) return;
    if (!hasPermissions(deciders, joining.roleId)) return alertNoPermission();
    await send(async ({ waitFor }) => {
      // A declined question ends here, so it neither sends a request nor reloads.
      if (confirm && !(await waitFor(confirm()))) return;
      // finally reloads after success and failure alike, and still hands a rejection on to send.
      await carryOut(joining.storeId).finally(reload);
    });
  };

  const approve = (person: StaffListItem) =>
    decide(async (storeId) => {
      await joinRequestApproval({ action: 1, store_id: storeId, user_id: person.user_id });
      // Awaited inside the decision, so the person stays in the list until the message is answered
      // and the reload follows.
      await tell(strings.formatString(strings.joinRequestApproved, nameOf(person)), strings.approvalComplete);
    });

  // Uses the same request as approve, told apart by action: 1 there, 2 here.
  const reject = (person: StaffListItem) =>
    decide(
      (storeId) => joinRequestApproval({ action: 2, store_id: storeId, user_id: person.user_id }),
      () => confirmRefusal(nameOf(person)),
    );

  const remove = ({ applicantName, storeApplicantsId }: WebApplicantRecord) =>
    decide(
      (storeId) => deleteApplicants(storeId, storeApplicantsId),
      () => confirmRefusal(textOf(applicantName)),
    );

  /** Opens for every manager. The terms editor learns the role, because saving there approves the hire. */
  const setTerms = (person: StaffListItem) => {
    // Without a finished load there is no store, role or link to hand over.
    if (!joining) return;
    const linked = withPayrollLink(person, joining.links);
    openScene('staffInfoEdit', {
      store_id: joining.storeId,
      user_info: linked,
      isNewStaff: true,
      storeStaffId: linked.storeStaffId,
      roleId: joining.roleId,
    });
  };

  return {
    ...load,
    sections: joining?.sections ?? [],
    isBusy: isLoading || isSending,
    reload,
    approve,
    reject,
    remove,
    setTerms,
  };
}
