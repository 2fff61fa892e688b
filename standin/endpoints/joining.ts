/** How people come to a workplace and leave it. */
import { onClock } from '../data/calendar';
import { employed, retired, type StaffMember } from '../data/staff';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { managedStore, memberOf, storeOf } from '../lookups';

/**
 * The status of a person who has been approved; 2015 in the café starts out with it.
 */
const withoutContract = 7;

/**
 * Searches by identity, so no key has to be built. The person's record and any role in the store
 * stay.
 */
function drop({ world }: Call, member: StaffMember): void {
  for (const [key, other] of Object.entries(world.staff)) if (other === member) delete world.staff[key];
}

/**
 * Only the number 1 approves. Any other action, or none, removes the member from the workplace.
 */
function decide(call: Call): void {
  const { store_id, user_id, action } = call.body;
  managedStore(call, store_id);
  const member = memberOf(call, store_id, user_id);
  if (action === 1) member.status = withoutContract;
  else drop(call, member);
}

function retire(call: Call): { data: object } {
  const { store_id, user_id, retirement_date } = call.body;
  const { timezone_id, roles } = managedStore(call, store_id);
  const member = memberOf(call, store_id, user_id);
  // Someone already retired passes too, so a second call can correct the date. The check stands
  // before the first change, so a refused call leaves the role and status as they were.
  if (member.status !== employed && member.status !== retired) refuse(7202, '재직중인 직원이 아닙니다.');
  delete roles[member.user_id];
  member.status = retired;
  // One moment can fall on two dates: 02:00 UTC is still the previous day in New York. The
  // workplace's own clock decides.
  member.retire_date = onClock(timezone_id, Number(retirement_date)).format('YYYY-MM-DD');
  // Newcomers such as 2006 have no pay record, and so no contract to end.
  if (member.pay) {
    Object.assign(member.pay.contract, { employmentStatus: 'RESIGN', retireDate: member.retire_date });
  }
  return { data: { use_recruit_promotion: false } };
}

const path = '/api/v3/owner/manageStaff';
const applicantPath = '/api/v3/stores/:storeId/applicants';

export const joiningEndpoints = [
  unsigned('POST', `${path}/joinRequestApproval`, decide),
  signed('GET', applicantPath, (call) => ({ data: storeOf(call, call.ids.storeId).applicants })),
  signed('DELETE', `${applicantPath}/:id`, (call) => {
    const store = managedStore(call, call.ids.storeId);
    // Ids in a path are text, hence the conversion. An unknown id changes nothing and is not
    // refused.
    store.applicants = store.applicants.filter(({ storeApplicantsId }) => storeApplicantsId !== Number(call.ids.id));
  }),
  unsigned('POST', `${path}/retirementStaff`, retire),
  unsigned('POST', `${path}/retirementStaffDelete`, (call) => {
    managedStore(call, call.body.store_id);
    const member = memberOf(call, call.body.store_id, call.body.user_id);
    // Deleting takes two steps: a member must be retired before the record can go.
    if (member.status !== retired) refuse(7203, '퇴사한 직원만 삭제할 수 있습니다.');
    drop(call, member);
  }),
  signed('POST', `${path}/:staffId/retirement/review`, (call) => {
    // The lookups are made for their checks alone; nothing is changed or returned.
    managedStore(call, call.body.store_id);
    memberOf(call, call.body.store_id, call.ids.staffId);
  }),
];
