/** The workplace's own business: its registration, and the stamp or signature on its documents. */
import type { Id } from '#/api/clients/endpoint';
import { AuthService } from '#/core/storage/AuthService';
import { expenseCall, storeCall } from './storeCall';

export interface BusinessRegistration {
  /** "COOPERATION" is the server's word for a corporation. */
  type: 'COOPERATION' | 'SOLE';
  storeName: string;
  ownerName: string;
  registrationNumber: string;
  dependentBusinessNumber: string;
  /** 업태 */
  bizType: string;
  /** 종목 */
  classification: string;
  address: string;
}

export interface ExpenseBusinessInfo extends BusinessRegistration {
  managerName: string;
  contact: string;
  phone: string;
  email: string;
}

/** What could be read from a picture of the registration certificate. */
export type BusinessLicenceOcrResult = Partial<BusinessRegistration>;

export type SignatureFileType = 'CompanyStamp' | 'Signature';

export interface SignatureImageRecord {
  storeDocuId: number;
  fileType: SignatureFileType;
  /** For `expenseImageAddress`. */
  fileKey: string;
}

export interface SignatureImageUpload {
  fileType: SignatureFileType;
  /** Base64 */
  fileData: string;
  /** The file's extension, or its MIME type when it has none. */
  fileDataType: string;
}

export const getBusinessStoreInfo = () => storeCall<Partial<ExpenseBusinessInfo> | null>('get', '');
export const patchBusinessStoreInfo = (body: ExpenseBusinessInfo) => storeCall('patch', '', body);

/** `isPrivate` is 0 for a corporation, 1 for a sole proprietor, and null while the form does not say. */
export async function postBusinessLicenceOCR(
  { fileName, fileData }: { fileName: string; fileData: string },
  isPrivate: number | null = null,
) {
  const userId = await AuthService.getInstance().getUserId();
  const body = { userId, isPrivate, fileName, fileData };
  return expenseCall<BusinessLicenceOcrResult | null>('post', '/v1/expense/ocr/business-licence', body);
}

export const getElectronicSignatureImage = () =>
  storeCall<SignatureImageRecord[]>('get', '/docu?fileTypes=CompanyStamp,Signature');
export const postElectronicSignatureImage = (body: SignatureImageUpload) => storeCall('post', '/docu/upload', body);
export const putElectronicSignatureImage = (storeDocuId: Id, body: SignatureImageUpload) =>
  storeCall('put', `/docu/${storeDocuId}`, body);
export const deleteElectronicSignatureImage = (storeDocuId: Id) => storeCall('delete', `/docu/${storeDocuId}`);
