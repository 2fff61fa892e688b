/** The trading partners, which the server calls companies, and their contact persons. */
import type { Id } from '#/api/clients/endpoint';
import type { OperatingIncomeStats } from './home';
import { slashlessCall, storeCall } from './storeCall';

export interface ClientCompanyFields {
  storeId: Id | null;
  corporateType: 'SOLE' | 'CORPORATE';
  companyName: string;
  bizNumber: { registrationNumber: string; dependentBusinessNumber: string };
  ownerName: string;
  /** `bizType` is 업태, `classification` 종목. */
  bizInfo: { bizType: string; classification: string; address: string; countryCode: string };
}

export interface ClientPaymentFields {
  /** A sum of `ClientBillingTypeBits`. */
  billingType: number;
  /** The `code` of a bank. */
  bankCode?: string;
  accountNum: string;
  /** The names under which the client's payments arrive. */
  depositorNames: string[];
  memo: string;
}

export interface ClientManagerFields {
  managerName: string;
  department: string;
  /** The office line. */
  contact: string;
  phone: string;
  email: string;
}

export interface ClientManagerRecord extends ClientManagerFields {
  companyManagerId: number;
}

export interface ClientCompanyRecord extends ClientCompanyFields, ClientPaymentFields {
  companyId: number;
  managerList: ClientManagerRecord[];
}

/** The page after the client `indexId`; an empty one ends the list. A silent call shows no alert when it fails. */
export const getClientList = (keyword = '', indexId: Id | null = null, isSilent = false, storeId?: string) =>
  slashlessCall<ClientCompanyRecord[]>('get', '/companies', { keyword, indexId }, isSilent, storeId);
export const getClientDetail = (companyId: Id) => slashlessCall<ClientCompanyRecord>('get', `/companies/${companyId}`);

/** The month is YYYY-MM. */
export const getClientChartData = (companyId: Id, endMonth: string) =>
  storeCall<OperatingIncomeStats>('get', `/stats/companies/${companyId}/increased-operating-income`, { endMonth });

export const addDirectClient = (body: ClientCompanyFields) =>
  slashlessCall<{ companyId: number }>('post', '/companies', body);
export const modifyClient = (companyId: Id, body: Partial<ClientCompanyFields & ClientPaymentFields>) =>
  slashlessCall('patch', `/companies/${companyId}`, body);
export const deleteClientDetail = (companyId: Id) => slashlessCall('delete', `/companies/${companyId}`);

export const addClientManager = (companyId: Id, body: ClientManagerFields) =>
  slashlessCall('post', `/companies/${companyId}/managers`, body);
export const modifyClientManager = (companyId: Id, companyManagerId: Id, body: ClientManagerFields) =>
  slashlessCall('put', `/companies/${companyId}/managers/${companyManagerId}`, body);
