import { transferredAmounts } from './transferredAmounts';

test.each([
  [3, false, { wages: 900, tax: 0, total: 900 }],
  [3, true, { wages: 900, tax: 40, total: 940 }],
  [6, false, { wages: 0, tax: 40, total: 40 }],
  [2, true, { wages: 0, tax: 40, total: 40 }],
  [2, false, { wages: 0, tax: 0, total: 0 }],
])('after step %i, all in one transfer: %s', (currentProcessStep, isAllTransfer, shown) => {
  const salary = { totalSalary: 900, tax: 40, isAllTransfer };
  expect(transferredAmounts({ currentProcessStep, salary })).toEqual(shown);
});
