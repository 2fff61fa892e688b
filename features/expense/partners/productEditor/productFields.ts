/** What the editor holds of a product and its plan, and what it sends. */
import { numberOf, textOf } from '#/core/serverValues';
import { taxTypeChoices, type DocumentPeriodType, type DocumentTaxType } from '../../documents/documentValues';
import { expenseImageAddress } from '../../service/expenseImageAddress';
import type { PlanType, ProductBody, ProductRecord, RecurringPlanBody } from '../../service/products';
import { storedChoice } from '../../frame/storedChoice';

/**
 * The values are the ones stored and sent. With as const they keep their literal types instead of
 * widening to string.
 */
export const cycleChoices = [
  { value: 'MONTHLY', label: '매월' },
  { value: 'ANNUALLY', label: '매년' },
  { value: 'WEEKLY', label: '매주' },
] as const;

export const endChoices = [
  { value: 'AUTO_RENEWAL', label: '계속 자동으로 결제(별도 취소시까지)' },
  { value: 'MATURITY_TERMINATION', label: '지정된 결제횟수 만큼 결제후 자동 종료' },
] as const;

/**
 * The position of the plan page among the tabs of ProductDirectInputScreen; it has to follow if
 * their order changes.
 */
const planPage = 1;

/** A number is undefined while its field is empty. */
export interface ProductFields {
  productName: string;
  unit: string;
  price: number | undefined;
  taxType: DocumentTaxType;
  /** A stored picture has only its address. */
  image: { uri: string; mime?: string; base64?: string } | undefined;
  planName: string;
  planCode: string;
  planCycle: DocumentPeriodType | undefined;
  planType: PlanType | undefined;
  planCycleCount: number | undefined;
  planFreeTrialDay: number | undefined;
  planSetupFee: number | undefined;
  note: string;
}

/**
 * Zero and a missing value both become undefined, so the input opens empty instead of showing a 0.
 */
const unlessZero = (stored: unknown) => numberOf(stored) || undefined;

/**
 * Without a product this gives the blank form for a new one: empty texts, undefined numbers and
 * choices, and 'VAT' as tax type. A stored picture becomes only a uri, and the lack of base64 is
 * what productBody later knows it by.
 */
export function productFieldsOf(product: ProductRecord | undefined): ProductFields {
  const plan = product?.recurringPlan;
  return {
    productName: textOf(product?.productName),
    unit: textOf(product?.unit),
    price: unlessZero(product?.amount),
    taxType: storedChoice(taxTypeChoices, product?.taxType) ?? 'VAT',
    image: product?.productImage ? { uri: expenseImageAddress(product.productImage) } : undefined,
    planName: textOf(plan?.planName),
    planCode: textOf(plan?.planCode),
    planCycle: storedChoice(cycleChoices, plan?.planCycle),
    planType: storedChoice(endChoices, plan?.planType),
    planCycleCount: unlessZero(plan?.planCycleCount),
    planFreeTrialDay: unlessZero(plan?.planFreeTrialDay),
    planSetupFee: unlessZero(plan?.planSetupFee),
    note: textOf(product?.note),
  };
}

/** A stored picture stays when the body says nothing of it. */
export function productBody({ taxType, productName, unit, price, image, note }: ProductFields): ProductBody {
  // There are three cases. A picture with only a uri is the stored one, and its keys are left out
  // of the body. A picture with base64 is new and is sent, 'image/png' shortened to 'png'. With no
  // picture at all both keys are sent as empty texts.
  const keepsStoredImage = image !== undefined && image.base64 === undefined;
  const imageFields = {
    productImageData: image?.base64 ?? '',
    productImageDataType: image?.mime?.replace(/^image\//, '') ?? '',
  };
  return { taxType, productName, unit, amount: textOf(price), ...(!keepsStoredImage && imageFields), note };
}

/** Nothing while the plan is not complete. */
export function planBody(fields: ProductFields): RecurringPlanBody | undefined {
  const { planName, planCode, planCycle, planType, planCycleCount, note } = fields;
  // The code, the trial days and the fee may be missing. The number of payments counts only for
  // MATURITY_TERMINATION, where 0 is as incomplete as undefined.
  if (!planName || !planCycle || !planType || (planType === 'MATURITY_TERMINATION' && !planCycleCount))
    return undefined;
  // The plan has no price or memo of its own in the editor, so both are taken from the product.
  // The number of payments goes as a number, the other amounts as texts: a fee of 30000 is sent as
  // '30000', an empty one as null.
  return {
    planName,
    planCode,
    planCycle,
    planType,
    planCycleCount: planCycleCount ?? null,
    planFreeTrialDay: textOf(fields.planFreeTrialDay) || null,
    planSetupFee: textOf(fields.planSetupFee) || null,
    planAmount: textOf(fields.price),
    note,
  };
}

/** On its own page the plan must be complete; from the others a product is saved without one. */
export function canSaveProduct(fields: ProductFields, page: number): boolean {
  // The price is compared with undefined and not tested for truth, so that a typed 0 counts as an
  // answer.
  const isProductComplete = fields.productName !== '' && fields.unit !== '' && fields.price !== undefined;
  return isProductComplete && (page !== planPage || planBody(fields) !== undefined);
}
