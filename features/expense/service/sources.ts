/**
 * Where the figures come from: the tax portal, the payment gateway, banks, card companies and payroll. These bodies
 * and replies hold passwords: never log or store them.
 */
import { payrollCall, type Id } from '#/api/clients/endpoint';
import { currentStoreId } from '#/core/storage/currentIds';
import { expenseCall, storeCall, type ExpenseReply } from './storeCall';

export interface TaxPortalLogin {
  hometaxId: string;
  hometaxPassword: string;
}

export interface TaxPortalAuthInfo extends TaxPortalLogin {
  storeId: number;
  storeAuthInfoId: number;
}

export interface GatewayCredentials {
  /** The REST API key and its secret. */
  commonId: string;
  commonPassword: string;
  /** Tells the gateway from the tax portal, which shares the path. */
  storeAuthType: 2;
}

export interface FinanceInstitution {
  /** Four digits, as in "0004". */
  code: string;
  financeId: number;
  name: string;
}

export type FinanceType = 'BANK' | 'CARD';

export interface LinkedAccount {
  storeAccountId: number;
  accountName: string;
  accountNumber: string;
  memo: string | null;
}

/** An institution with the accounts or cards that are linked there. */
export interface LinkedFinanceAccount {
  financeType: FinanceType;
  financeId: number;
  financeName: string;
  accountList: LinkedAccount[];
}

export interface FinanceLogin {
  loginType: 1;
  financeId: Id;
  id: string;
  password: string;
  /** The kind of card, 0 to 3, where the company asks for it. */
  clientTypeLevel: number | null;
}

/** An account or a card that can be linked. The server wants it back whole, with the fields that are not named here. */
export interface FinanceAccountCandidate {
  accountName?: string;
  accountNumber?: string;
  cardName?: string;
  cardNumber?: string;
}

interface Candidates {
  accountList: FinanceAccountCandidate[];
}

export interface PayrollStoreAuthInfo {
  storeId: number;
  /** The workplace's payroll feeds this one already. */
  mapped?: boolean;
}

// Tax portal and payment gateway

export const getHometaxAccount = () => storeCall<TaxPortalAuthInfo | null>('get', '/auth-info');
export const addHometaxAccount = (body: TaxPortalLogin) => storeCall('post', '/auth-info', body);
/** Only starts the fetching of invoices: `getIsHomeTaxSync` tells how far it has come. */
export const syncHometaxClient = (body: object | null = null) => storeCall('post', '/sync/invoice', body);
export const postPortOneAPISync = (body: GatewayCredentials) => storeCall('post', '/auth-info', body);

// Banks and card companies: sign in there, list what there is, link one of them

// These two are signed without the slash in front.
export const getBankList = () => expenseCall<FinanceInstitution[]>('get', 'v1/expense/finance/banks');
export const getCardList = () => expenseCall<FinanceInstitution[]>('get', 'v1/expense/finance/cards');

/** Banks and card companies together. */
export const getRegisteredBanks = (storeId?: string) =>
  storeCall<LinkedFinanceAccount[]>('get', '/setups/accounts', undefined, storeId);
export const getSyncBankInfo = getRegisteredBanks;

export const postFinanceRegister = (body: FinanceLogin) => storeCall('post', '/setups/finance', body);
export const getBankAccountList = (financeId: Id) => storeCall<Candidates>('get', `/setups/banks/${financeId}`);
export const getCardAccountList = (financeId: Id, clientTypeLevel: number | null = null) =>
  storeCall<Candidates>('get', `/setups/cards/${financeId}`, { clientTypeLevel });
export const postBankAccountRegister = (financeId: Id, candidate: FinanceAccountCandidate) =>
  storeCall('post', `/setups/banks/${financeId}`, candidate);
export const postCardRegister = (financeId: Id, body: FinanceAccountCandidate & { clientTypeLevel: number | null }) =>
  storeCall('post', `/setups/cards/${financeId}`, body);
export const patchCardMemoData = (storeAccountId: Id, memo: string) =>
  storeCall('patch', `/accounts/${storeAccountId}`, { memo });

// Payroll, which the payroll-transfer service answers for

const authorizePath = async () => `/payroll/web/v2/expenses/${await currentStoreId()}/authorize`;

/** Asks about the HR workplaces whose ids are given, joined by commas. */
export const getPayrollAuthorizationInquiry = async (query: { kelvoStoreIds: string }) =>
  payrollCall<ExpenseReply<{ storeAuthInfos: PayrollStoreAuthInfo[] }>>('get', await authorizePath(), query);
export const postPayrollSyncExpense = async (body: { kelvoStoreIds: Id[] }) =>
  payrollCall('post', await authorizePath(), body);
