/** The catalogue from which documents are written, and the plans by which products are billed again and again. */
import type { Id } from '#/api/clients/endpoint';
import type { DocumentPeriodType, DocumentTaxType } from '../documents/documentValues';
import { slashlessCall } from './storeCall';

/** Billed until it is cancelled, or a set number of times. */
export type PlanType = 'AUTO_RENEWAL' | 'MATURITY_TERMINATION';

export interface RecurringPlanRecord {
  /** Empty when the product has no plan. */
  recurringPlanId: number | null;
  planName: string;
  planCode: string;
  planCycle: DocumentPeriodType;
  planType: PlanType;
  planCycleCount: number | null;
  planFreeTrialDay: number | null;
  planSetupFee: number | null;
  planAmount: number;
  note: string;
}

export interface ProductRecord {
  productId: number;
  storeId: number;
  taxType: DocumentTaxType;
  productName: string;
  unit: string;
  /** The price of one unit. */
  amount: number;
  quantity?: number;
  note: string;
  /** For `expenseImageAddress`. */
  productImage: string | null;
  address?: string;
  addressDetail?: string;
  manufacturer?: string;
  recurringPlan: RecurringPlanRecord | null;
}

/** Amounts are sent as texts of digits. */
export interface ProductBody extends Pick<ProductRecord, 'taxType' | 'productName' | 'unit' | 'note'> {
  amount: string;
  /** Base64 of a newly chosen picture, and its MIME subtype. */
  productImageData?: string;
  productImageDataType?: string;
}

export interface RecurringPlanBody extends Pick<
  RecurringPlanRecord,
  'planName' | 'planCode' | 'planCycle' | 'planType' | 'planCycleCount' | 'note'
> {
  planFreeTrialDay: string | null;
  planSetupFee: string | null;
  planAmount: string;
}

/** The page after the product `indexId`; an empty one ends the list. A silent call shows no alert when it fails. */
export const getProductList = (keyword = '', indexId: Id | null = null, isSilent = false, storeId?: string) =>
  slashlessCall<ProductRecord[]>('get', '/products', { keyword, indexId }, isSilent, storeId);
export const getProductDetail = (productId: Id) => slashlessCall<ProductRecord>('get', `/products/${productId}`, {});

export const addProduct = (body: ProductBody) => slashlessCall<{ productId: number }>('post', '/products', body);
export const modifyProduct = (productId: Id, body: ProductBody) =>
  slashlessCall('patch', `/products/${productId}`, body);
export const deleteProduct = (productId: Id) => slashlessCall('delete', `/products/${productId}`, {});

export const addProductRecurringPlan = (productId: Id, body: RecurringPlanBody) =>
  slashlessCall('post', `/products/${productId}/recurring-plan`, body);
export const modifyProductRecurringPlan = (productId: Id, recurringPlanId: Id, body: RecurringPlanBody) =>
  slashlessCall('patch', `/products/${productId}/recurring-plan/${recurringPlanId}`, body);
