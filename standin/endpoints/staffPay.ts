/** How each member of staff is paid, as the payroll-transfer service keeps it. */
import { refuse, signed, type Call } from '../endpoint';
import { managedPayLink, payLinkOf, storeOfPayroll } from '../lookups';

/** Monthly pay that insurance contributions are worked out from, with what the workplace's own columns add. */
function remuneration(call: Call) {
  // Number() is needed because a column's value is typed unknown and may arrive as text; columns
  // of a type other than 'TAXABLE' count as 0, and an empty list gives 0.
  const taxable = (columns: { type: string; value: unknown }[]) =>
    columns.reduce((sum, { type, value }) => sum + (type === 'TAXABLE' ? Number(value) : 0), 0);
  // These are the saved columns and settings. Nothing is written here, so a client can ask for a
  // calculation as often as it likes before it saves.
  const { columns, deduction } = payLinkOf(call);
  // What the saved columns add is in the saved amounts already.
  const added = taxable(call.body.updates) - taxable(columns);
  const { pensionInsurance, healthInsurance, employInsurance } = deduction.settingInsurance;
  // The same difference is put on each of the three bases. With saved taxable columns of 100000,
  // updates of 150000 and a saved pension base of 3000000, added is 50000 and the pension answer
  // is 3050000. Removing a taxable column makes added negative and lowers the bases.
  return {
    pensionInsuranceRemunerate: pensionInsurance.remunerate + added,
    healthInsuranceRemunerate: healthInsurance.remunerate + added,
    employInsuranceRemunerate: employInsurance.remunerate + added,
  };
}

const staffPath = '/payroll/web/v2/stores/:storeId/staffs/:storeStaffId';
const settingPath = '/payroll/web/v2/settings/:settingMapperId';
const storePath = '/payroll/web/v1/stores/:storeId';
const columnPath = '/payroll/web/v2/staff-info/:staffInfoId/custom-column-values';
const salaryTypes = ['HOURLY', 'DAILY', 'MONTHLY'];

/**
 * Reads go through payLinkOf and writes through managedPayLink, whichever of the staff, setting or
 * column paths the call came by, so they all work on one record per call.
 */
export const staffPayEndpoints = [
  signed('GET', `${staffPath}/contract`, (call) => ({ response: payLinkOf(call).contract })),
  signed('PUT', `${staffPath}/contract`, (call) => {
    const { contract, deduction } = managedPayLink(call);
    // This has to come before the assignment below, so that a refused leave does not alter the
    // contract.
    if (call.body.employmentStatus === 'LEAVE' && !call.body.leaveDates) refuse(3420, '휴직 기간을 입력해주세요.');
    Object.assign(contract, call.body);
    // The merged contract is tested, not the body: a body without employmentStatus keeps the saved
    // status, and leave dates survive only while that status is LEAVE.
    if (contract.employmentStatus !== 'LEAVE') contract.leaveDates = null;
    // The taxes endpoint answers from deduction, so the tax type has to be copied there for both
    // screens to agree after this call.
    deduction.taxType = contract.taxType;
    return { response: contract };
  }),
  signed('GET', staffPath, (call) => {
    const { isOverseasWork, accountStatus } = payLinkOf(call);
    const zorvelAccountRegistStatus = accountStatus === 6 ? 'CONNECT_COMPLETE_ACCOUNT' : 'NOT_REGISTERED';
    return { response: { isOverseasWork, zorvelAccountRegistStatus } };
  }),
  signed('PUT', staffPath, (call) => {
    // Only a real true switches it on; a missing value or the text 'true' stores false.
    managedPayLink(call).isOverseasWork = call.body.isOverseasWork === true;
  }),
  signed('GET', `${staffPath}/dependents`, (call) => ({ response: payLinkOf(call).dependents })),

  signed('GET', `${settingPath}/taxes`, (call) => ({ response: payLinkOf(call).deduction })),
  signed('PUT', `${settingPath}/taxes`, (call) => {
    const { deduction } = managedPayLink(call);
    const { taxType, settingInsurance, settingWithholding } = call.body;
    // The insurance settings are replaced as a whole, while the withholding settings on the next
    // line are merged, so keys that the body leaves out there keep their saved values.
    Object.assign(deduction, { taxType, settingInsurance });
    Object.assign(deduction.settingWithholding, settingWithholding);
  }),
  signed('GET', `${settingPath}/allowances`, (call) => ({ response: payLinkOf(call).allowance })),
  signed('PUT', `${settingPath}/allowances`, (call) => {
    // Picking the three groups by name keeps other keys of the body out of the record. Each group
    // is replaced whole, not merged.
    const { settingExtraPay, settingWeeklyPay, settingAnnualPay } = call.body;
    Object.assign(managedPayLink(call).allowance, { settingExtraPay, settingWeeklyPay, settingAnnualPay });
  }),
  signed('POST', `${settingPath}/calculate`, (call) => ({ response: remuneration(call) })),
  signed('GET', columnPath, (call) => ({ response: payLinkOf(call).columns })),
  signed('PUT', `${columnPath}/all`, (call) => {
    // The new list replaces the old one, so a column missing from updates is gone. It is also what
    // remuneration subtracts from then on.
    managedPayLink(call).columns = call.body.updates;
  }),

  signed('GET', `${storePath}/setting-extra-pay`, (call) => {
    storeOfPayroll(call, call.ids.storeId!);
    const enabled = { overtime_pay_enabled: true, night_pay_enabled: true, holiday_pay_enabled: false };
    // Each salary type gets the same three switches. The store settings answer under data, unlike
    // the staff calls above, which use response.
    return { data: salaryTypes.map((salary_type) => ({ salary_type, ...enabled })) };
  }),
  signed('GET', `${storePath}/setting-weekly-pay`, () => ({
    data: salaryTypes.map((salary_type) => ({ salary_type, enabled: salary_type === 'HOURLY' })),
  })),
  signed('GET', `${storePath}/setting-annual-retire-pay`, () => ({ data: { annual_pay: { annual_pay: true } } })),
];
