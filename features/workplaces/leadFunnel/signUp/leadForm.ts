/** The request to be called about the payroll service: what the form holds, and what is sent. */
import type { Id } from '#/api/clients/endpoint';
import { request } from '#/api/request';
import {
  VONTREL_ENTRUSTMENT_URL,
  VONTREL_MARKETING_URL,
  VONTREL_PRIVACY_URL,
  VONTREL_TERMS_URL,
} from '#/core/configuration';

/** What the page before the form has asked. */
export type LeadChoice = {
  /** "Lv " and the level's number. */
  bmName: string;
  staffCount: number;
  /** In millions of won. */
  totalSalary: number;
};

export interface LeadFormValues {
  name: string;
  phone: string;
  email: string;
  /** The hour in which a consultant may call. */
  time: number | undefined;
  refereeId: string;
  marketingAgree: boolean;
}

export interface LeadFormRecord {
  name: string;
  email: string;
  phone: string;
  contact_hour: string;
  recommended_id: string | null;
  marketing_agree: boolean;
  bm_service: number;
  staff_count: number;
  /** In won. */
  last_total_pay: number;
}

export const consentTable = [
  { label: 'terms', title: '이용 약관에 동의', isNeeded: true, address: VONTREL_TERMS_URL },
  { label: 'privacy', title: '개인정보 처리방침에 동의', isNeeded: true, address: VONTREL_PRIVACY_URL },
  { label: 'entrustment', title: '개인정보 처리 위탁에 동의', isNeeded: true, address: VONTREL_ENTRUSTMENT_URL },
  { label: 'marketingOptional', title: '마케팅 활용에 동의 (선택)', isNeeded: false, address: VONTREL_MARKETING_URL },
] as const;

export type ConsentLabel = (typeof consentTable)[number]['label'];
export type Consents = Partial<Record<ConsentLabel, boolean>>;

export const callHours = [10, 11, 12, 13, 14, 15, 16, 17];
export const callHourText = (hour: number) => `${hour}:00 - ${hour + 1}:00`;

export const inWon = (millions: number) => millions * 1_000_000;

export type CompleteLeadForm = LeadFormValues & { time: number };

export function isComplete(values: LeadFormValues, consents: Consents): values is CompleteLeadForm {
  const hasConsented = consentTable.every(({ label, isNeeded }) => !isNeeded || consents[label]);
  return hasConsented && [values.name, values.phone, values.email, values.time].every(Boolean);
}

export function leadFormRecord(values: CompleteLeadForm, choice: LeadChoice): LeadFormRecord {
  return {
    name: values.name,
    email: values.email,
    phone: values.phone,
    contact_hour: callHourText(values.time),
    recommended_id: values.refereeId || null,
    marketing_agree: values.marketingAgree,
    bm_service: parseInt(choice.bmName.replace('Lv ', ''), 10),
    staff_count: choice.staffCount,
    last_total_pay: inWon(choice.totalSalary),
  };
}

export const vontrelLeadForm = (storeId: Id, body: LeadFormRecord) =>
  request(`/api/v3/stores/${storeId}/vontrel/lead-form`, 'post', body);
