/*
 * Checks which status is taken for step 5 when the run's header stands at that step, before it or
 * after it.
 */
import { getPageInfo, type PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { readTaxStepStatus } from './taxStep';

jest.mock('#/api/clients/payrollTransfer');

test.each([
  ['the tax, before its first return', 5, 0, 0],
  ['the tax, before its second return', 5, 4, 4],
  ['its last step, which is no reason to file again', 6, 0, 1],
  ['a transfer that is still open, while the tax is filed already', 4, 0, 3],
])('a run stands at %s', async (_where, processValue, status, taxStatus) => {
  // The page answers 3 in all cases, but only the run at step 4 should give that 3. At step 5 the
  // header's own status counts, and at step 6 the result is 1.
  const page = { presentProcess: { processValue: 5, status: 3 }, presentProcessConfirmors: [], authorisedUser: true };
  jest.mocked(getPageInfo).mockResolvedValue({ response: page });
  const header = { presentProcess: { processValue, status } } as PayrollRunHeader;
  expect(await readTaxStepStatus(7, 5, header)).toBe(taxStatus);
});
