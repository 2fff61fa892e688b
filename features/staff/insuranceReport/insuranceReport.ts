/** A social-insurance report, made from what the scene was given and the employer's signature. */
import type { Id } from '#/api/clients/endpoint';
import { numberOf, textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { AcquisitionReport, InsuranceReportRequest, LossReport } from './reportService';

/** Why an insurance begins or ends: the insurer's code, and its name. */
interface Reason {
  key: Id;
  content: string;
}

/** Empty for an insurance that is not reported. */
type Reported<Details = unknown> = Partial<Reason & Details> | '' | null;

export type InsuranceReportProps = {
  /** The dates are written YYYY-MM-DD. With both of the first two, the acquisition is reported. */
  acquireDate?: string;
  lossDate?: string;
  joinDate?: string;
  /** National pension. */
  peopleData?: Reported;
  /** With the whole pay of the year of the loss, and of the year before. */
  healthData?: Reported<{ exitAmount: number | string; preExitAmount: number | string }>;
  /** Employment insurance, and with it the one for industrial accidents. */
  hireData?: Reported;
  residentNumber: string;
  staffId: Id;
  userName: string;
  employeePhoneNumber: string;
  departmentName: string;
  weeklyWorkTime?: number;
  monthlySalary?: number;
  ownerYn?: unknown;
  faxNumber: string;
  companyOwnerName: string;
  certificateNo: string;
  storeName: string;
  storePhone: string;
  address: string;
};

export interface Signer {
  storeId: Id;
  userId: Id;
  signature: string;
}

function insuranceOf(reason: Reported | undefined) {
  const { key, content } = reason || {};
  return { isReported: textOf(key) !== '', code: key ?? '', name: content ?? '' };
}

function commonReport(report: InsuranceReportProps, signer: Signer): InsuranceReportRequest {
  const employment = insuranceOf(report.hireData);
  const health = insuranceOf(report.healthData);
  const pension = insuranceOf(report.peopleData);
  return {
    address: report.address,
    certificateNo: report.certificateNo,
    companyOwnerName: report.companyOwnerName,
    departmentName: report.departmentName,
    employeeName: report.userName,
    faxNumber: report.faxNumber,
    employmentInsurance: employment.isReported,
    employmentInsuranceCode: employment.code,
    employmentInsuranceName: employment.name,
    healthInsurance: health.isReported,
    healthInsuranceCode: health.code,
    healthInsuranceName: health.name,
    industrialAccidentInsurance: employment.isReported,
    industrialAccidentInsuranceCode: employment.code,
    industrialAccidentInsuranceName: employment.name,
    nationalPension: pension.isReported,
    nationalPensionCode: pension.code,
    nationalPensionName: pension.name,
    registrationNumber: report.residentNumber,
    requestStoreId: signer.storeId,
    requestUserId: signer.userId,
    signatureImg: signer.signature,
    targetUserId: report.staffId,
    storeName: report.storeName,
    storePhone: report.storePhone,
  };
}

export function acquisitionReport(report: InsuranceReportProps, date: string, signer: Signer): AcquisitionReport {
  const common = commonReport(report, signer);
  return {
    ...common,
    qualificationDate: date,
    monthlySalary: wholeAmount(report.monthlySalary),
    ownerYn: report.ownerYn,
    weeklyWorkTime: common.employmentInsurance ? String(Math.ceil(numberOf(report.weeklyWorkTime))) : 0,
  };
}

function monthOf(date: string | undefined) {
  const [year = NaN, month = NaN] = /^(\d{4})-(\d\d?)/.exec(textOf(date))?.slice(1).map(Number) ?? [];
  return { year, month };
}

/** The months worked in the year of the loss and in the one before, counted as the report service expects them. */
export function monthsWorked(joinDate: string | undefined, lossDate: string): { previous: number; present: number } {
  const joined = monthOf(joinDate);
  const lost = monthOf(lossDate);
  const years = lost.year - joined.year;
  if (years >= 1) return { previous: years === 1 ? 12 - joined.month + 1 : 12, present: lost.month + 1 };
  return { previous: 0, present: years === 0 ? Math.max(lost.month - joined.month, 0) : 0 };
}

export function lossReport(report: InsuranceReportProps, date: string, signer: Signer): LossReport {
  const { previous, present } = monthsWorked(report.joinDate, date);
  const { exitAmount, preExitAmount } = report.healthData || {};
  return {
    ...commonReport(report, signer),
    disqualificationDate: date,
    presentMonthOfWorking: String(present),
    previousMonthOfWorking: String(previous),
    presentTotalAnnualRemuneration: wholeAmount(exitAmount),
    previousTotalAnnualRemuneration: wholeAmount(preExitAmount),
    employeePhoneNumber: report.employeePhoneNumber,
  };
}
