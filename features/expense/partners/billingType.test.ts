/*
 * Checks the billing sum in both directions: methods 0 and 2 make 8 + 2 = 10, in either order.
 */
import { decodeBillingType, encodeBillingType } from './billingType';

test.each([
  [0, []],
  [4, [1]],
  [6, [1, 2]],
  [10, [0, 2]],
  [14, [0, 1, 2]],
])('%i stands for the methods %p, in whatever order they were chosen', (billingType, methods) => {
  expect(decodeBillingType(billingType)).toEqual(methods);
  expect(encodeBillingType([...methods].reverse())).toBe(billingType);
});
