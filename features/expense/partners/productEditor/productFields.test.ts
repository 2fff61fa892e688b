/*
 * Checks the path from a stored product through the editor's fields to the bodies sent back, and
 * the rows of the detail. One record with a complete plan is turned into fields once, and the
 * tests spread their changes over copies of it.
 */
import type { ProductRecord } from '../../service/products';
import { planFacts, productFacts } from '../productDetail/productFacts';
import { canSaveProduct, planBody, productBody, productFieldsOf, type ProductFields } from './productFields';

/**
 * Kept apart because these five values must come back from planBody unchanged, while the fee and
 * the trial days go in as numbers and come back as texts.
 */
const plan = {
  planName: '월정액',
  planCode: 'ABC-1',
  planCycle: 'WEEKLY',
  planType: 'MATURITY_TERMINATION',
  planCycleCount: 1000,
};
const stored = {
  productName: '원두',
  unit: 'kg',
  amount: 26_400,
  taxType: 'FREE',
  note: '메모',
  productImage: 'beans.png',
  recurringPlan: { ...plan, planSetupFee: 30_000, planFreeTrialDay: 14 },
} as ProductRecord;
const fields = productFieldsOf(stored);

// toStrictEqual also fails on keys that are present but undefined, so it proves that the picture
// keys are really absent from the body.
test('an untouched product goes back as it came, and says nothing of its picture', () => {
  expect(productBody(fields)).toStrictEqual({
    productName: '원두',
    unit: 'kg',
    amount: '26400',
    taxType: 'FREE',
    note: '메모',
  });
  expect(planBody(fields)).toEqual({
    ...plan,
    planSetupFee: '30000',
    planFreeTrialDay: '14',
    planAmount: '26400',
    note: '메모',
  });
  expect(planBody({ ...fields, planFreeTrialDay: undefined })?.planFreeTrialDay).toBeNull();
});

// No picture sends two empty texts, while a chosen one sends its data and the mime type without
// 'image/'.
test.each([
  [undefined, '', ''],
  [{ uri: 'file:///a', mime: 'image/png', base64: 'QUJD' }, 'QUJD', 'png'],
])('the picture in the body: %j', (image, productImageData, productImageDataType) => {
  expect(productBody({ ...fields, image })).toMatchObject({ productImageData, productImageDataType });
});

// The three booleans are the answers for pages 0, 1 and 2. A missing price blocks them all, while
// a gap in the plan blocks only page 1. Zero is accepted as a price but not as a number of
// payments.
test.each<[Partial<ProductFields>, boolean[]]>([
  [{}, [true, true, true]],
  [{ price: 0 }, [true, true, true]],
  [{ price: undefined }, [false, false, false]],
  [{ planCycle: undefined }, [true, false, true]],
  [{ planCycleCount: undefined }, [true, false, true]],
  [{ planCycleCount: 0 }, [true, false, true]],
  [{ planCycleCount: undefined, planType: 'AUTO_RENEWAL' }, [true, true, true]],
])('with %o it can be saved from the pages %j', (changes, pages) => {
  expect([0, 1, 2].map((page) => canSaveProduct({ ...fields, ...changes }, page))).toEqual(pages);
});

test('the detail words the plan, and invents nothing while there is no product', () => {
  const shown = (product?: ProductRecord) =>
    [...productFacts(product), ...planFacts(product)].map(([, value]) => value).filter(Boolean);
  expect(shown(stored)).toEqual([
    '원두',
    'kg',
    '26,400 원',
    'FREE',
    '월정액',
    'ABC-1',
    '1주에 한번',
    '1000회 결제 후',
    '14일',
    '30000 원',
  ]);
  // With a product but no plan, only the set-up fee has a text; the address detail stays out
  // because there is no main address.
  expect(shown({ addressDetail: '2층' } as ProductRecord)).toEqual(['0 원']);
  expect(shown()).toEqual([]);
});
