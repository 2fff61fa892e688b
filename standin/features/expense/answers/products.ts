/** The catalogue, and the plans of its products. */
import type { ProductRecord, RecurringPlanRecord } from '#/features/expense/service/products';
import { refuse, type Call } from '../../../endpoint';
import { nextId, type Books } from '../books/books';
import { storeImage } from './images';
import {
  contains,
  forMembers,
  found,
  keywordOf,
  oneOf,
  pageOf,
  required,
  rowsAfter,
  wholeNumber,
} from './workplaceCall';

/**
 * Keeps the catalogue of a workplace: searching it, adding, changing and removing products, and
 * giving a product its plan. Bodies pass through productFrom or planFrom, which check them and
 * build the fields that are then written to the books. A product holds at most one plan, directly
 * in its recurringPlan. The search, the lookup by id and the lists of allowed values are shared
 * with the writing and publishing of documents.
 */
export const taxTypes = ['VAT', 'ZERO', 'FREE'] as const;
/**
 * A plan's cycle is one of these, and choosing its product copies the cycle into the document's
 * periodType. The two must therefore share the same values.
 */
export const periodTypes = ['MONTHLY', 'ANNUALLY', 'WEEKLY'] as const;

export const productWithId = (books: Books, id: unknown) => found(books.products, 'productId', id, '상품');

/** The products that the call searches for, from its cursor on. */
export function productsAskedFor(books: Books, call: Call): ProductRecord[] {
  const fitting = books.products.filter(({ productName }) => contains(productName, keywordOf(call)));
  return rowsAfter(fitting, 'productId', call.query.get('indexId'));
}

/** A body without the picture's fields keeps the stored picture; empty ones take it away. */
function productFrom(call: Call, storedImage: string | null) {
  // A change replaces all of these fields: leaving out unit or note empties it, and leaving out
  // the name, tax type or amount is refused.
  const { taxType, productName, unit = '', amount, note = '', productImageData, productImageDataType } = call.body;
  // Only undefined counts as left out. Null or an empty text clears the picture.
  const keptImage = productImageData === undefined ? storedImage : null;
  return {
    taxType: oneOf(taxTypes, taxType, '과세종류'),
    productName: required(productName, '상품명'),
    unit,
    amount: wholeNumber(amount, '단가'),
    note,
    productImage: productImageData ? storeImage(call, 'products', productImageData, productImageDataType) : keptImage,
  };
}

function planFrom({ body }: Call, recurringPlanId: number): RecurringPlanRecord {
  // Missing, empty or 0 gives null, and anything else must be a whole number.
  const optional = (value: unknown, name: string) => (value ? wholeNumber(value, name) : null);
  return {
    recurringPlanId,
    planName: required(body.planName, '플랜명'),
    planCode: body.planCode ?? '',
    planCycle: oneOf(periodTypes, body.planCycle, '결제주기'),
    planType: oneOf(['AUTO_RENEWAL', 'MATURITY_TERMINATION'], body.planType, '종료방식'),
    planCycleCount: optional(body.planCycleCount, '결제횟수'),
    planFreeTrialDay: optional(body.planFreeTrialDay, '무료기간'),
    planSetupFee: optional(body.planSetupFee, '설치비'),
    planAmount: wholeNumber(body.planAmount, '금액'),
    note: body.note ?? '',
  };
}

export const productEndpoints = [
  forMembers('GET', '/products', (books, call) => pageOf(productsAskedFor(books, call)).content),
  forMembers('GET', '/products/:id', (books, { ids }) => ({
    ...productWithId(books, ids.id),
    address: books.business?.address,
  })),
  forMembers('POST', '/products', (books, call) => {
    // The body is checked before an id is drawn, so a refused product uses none up.
    const fields = productFrom(call, null);
    const productId = nextId(books, 'product');
    books.products.push({ ...fields, productId, storeId: books.storeId, recurringPlan: null });
    return { productId };
  }),
  forMembers('PATCH', '/products/:id', (books, call) => {
    const product = productWithId(books, call.ids.id);
    // The id, the storeId and the plan are not among the assigned fields, so they survive the
    // change.
    Object.assign(product, productFrom(call, product.productImage));
  }),
  forMembers('DELETE', '/products/:id', (books, { ids }) => {
    // productWithId refuses an unknown id first. Otherwise indexOf would give -1, and splice would
    // remove the last product.
    books.products.splice(books.products.indexOf(productWithId(books, ids.id)), 1);
  }),
  forMembers('POST', '/products/:id/recurring-plan', (books, call) => {
    // Posting again replaces the present plan and gives it a new id.
    productWithId(books, call.ids.id).recurringPlan = planFrom(call, nextId(books, 'other'));
  }),
  forMembers('PATCH', '/products/:id/recurring-plan/:planId', (books, call) => {
    const product = productWithId(books, call.ids.id);
    const planId = Number(call.ids.planId);
    // A product without a plan is refused here too, since undefined never equals the number.
    if (product.recurringPlan?.recurringPlanId !== planId) refuse(4404, '플랜 정보를 찾을 수 없습니다.');
    // The plan is built anew from the body and only its id is carried over.
    product.recurringPlan = planFrom(call, planId);
  }),
];
