/** Labour contracts: made by the server from saved terms of employment, and signed here by the employer. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

export interface ContractSignRequest {
  /** Names the saved terms. */
  salary_id: Id;
  /** False for a drawn signature. */
  contractBySeal: boolean;
  contract_company_name: string;
  contract_company_owner_name: string;
  store_id: Id;
  /** The employee. */
  contract_user_id: Id;
  create_user_id: Id;
  /** These two only with a drawn signature. */
  original_img_name?: '';
  signature_img?: string;
}

const contractsPath = (storeId: Id) => `/api/v3/store/${storeId}/contract`;

export const postContract = (storeId: Id, body: ContractSignRequest) => request(contractsPath(storeId), 'post', body);

/** `data` is the unsigned contract as an HTML document. It holds what other people have typed. */
export function getHtmlForManager(
  storeId: Id,
  companyName: string,
  ownerName: string,
  contractUserId: Id,
  salaryId: Id,
  userId: Id,
) {
  const query = Object.entries({
    contract_company_name: companyName,
    contract_company_owner_name: ownerName,
    contract_user_id: contractUserId,
    salary_id: salaryId,
    store_id: storeId,
    user_id: userId,
  }).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return request<{ data: string }>(`${contractsPath(storeId)}/preview-string?${query.join('&')}`, 'get');
}

/** `data` is the address of the signed contract's PDF. */
export const staffContractPDFDownload = (contractId: Id) =>
  request<{ data: string }>(`/api/v3/contract/${contractId}/download`, 'get');

// Offered by the server and used by no screen yet

/** Rejects with the reply for somebody without a contract (50010). */
export const getLastContract = (storeId: Id, contractUserId: Id) =>
  request(`${contractsPath(storeId)}/latest?contractUserId=${contractUserId}`, 'get', undefined, [50010]);

export const postStaffContract = (storeId: Id, contractId: Id, body: object) =>
  request(`${contractsPath(storeId)}/${contractId}`, 'post', body);

export const getHtmlForStaff = (contractId: Id) => request(`/api/v3/contract/${contractId}/string`, 'get');
