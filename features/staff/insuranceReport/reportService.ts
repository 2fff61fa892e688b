/** Reports to the social insurances, which the server sends on by fax. */
import { signedPost, type Id } from '#/api/clients/endpoint';
import { request } from '#/api/request';

/** For each insurance: whether it is reported, and the code and name of the reason. */
type Insurances<Name extends string> = Record<Name, boolean> & Record<`${Name}Code` | `${Name}Name`, Id>;

export interface InsuranceReportRequest extends Insurances<
  'employmentInsurance' | 'healthInsurance' | 'industrialAccidentInsurance' | 'nationalPension'
> {
  address: string;
  certificateNo: string;
  companyOwnerName: string;
  departmentName: string;
  employeeName: string;
  faxNumber: string;
  /** The employee's resident registration number. */
  registrationNumber: string;
  requestStoreId: Id;
  requestUserId: Id;
  signatureImg: string;
  targetUserId: Id;
  storeName: string;
  storePhone: string;
}

/** Somebody gains cover. Amounts are texts with commas. */
export interface AcquisitionReport extends InsuranceReportRequest {
  qualificationDate: string;
  monthlySalary: string;
  ownerYn: unknown;
  weeklyWorkTime: string | 0;
}

/** Somebody loses cover. "Present" is the year of the loss, "previous" the year before. */
export interface LossReport extends InsuranceReportRequest {
  disqualificationDate: string;
  presentMonthOfWorking: string;
  previousMonthOfWorking: string;
  presentTotalAnnualRemuneration: string;
  previousTotalAnnualRemuneration: string;
  employeePhoneNumber: string;
}

export interface FaxReply {
  /** The fax has gone out only with the status "SUCCESS". */
  data: { status: string; errorCode?: Id; message?: string };
}

const path = '/api/v3/report';

export const postQualification = signedPost<AcquisitionReport, FaxReply>(`${path}/major-insurance/qualification`);
export const postDisqualification = signedPost<LossReport, FaxReply>(`${path}/major-insurance/disqualification`);

// Offered by the server and used by no screen yet

export const getReportStore = (storeId: Id) => request(`${path}/store?storeId=${storeId}`, 'get');
export const getDepartment = (id: Id) => request(`${path}/insurance/department/${id}`, 'get');
export const putReportDepartment = (body: object) => request(`${path}/store`, 'put', body);
