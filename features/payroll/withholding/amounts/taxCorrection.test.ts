import { amountsBy } from '../taxKinds';
import { correctionEntry, daysLate, latePenalty, penaltyEntry, storedCorrection, withAmount } from './taxCorrection';

jest.mock('#/platform/device', () => ({
  ...jest.requireActual<object>('#/platform/device'),
  deviceTimeZone: () => 'America/New_York',
}));

const none = amountsBy(() => 0);
const basic = { ...none, employeeAmount: 100_000, localIncomeAmount: 10_000 };

afterEach(() => jest.useRealTimers());

test.each([
  [100_000, 30, 3750],
  [100_000, 279, 9970],
  [100_000, 280, 10_000],
  [100_000, 900, 10_000],
  [12_345, 7, 390],
  [960, 5, 20],
  [99, 900, 0],
  [-5000, 30, 0],
])('%i won, %i days late, cost %i', (amount, days, penalty) => {
  expect(latePenalty(amount, days)).toBe(penalty);
});

test('days late are calendar days, also across a change of the clocks', () => {
  jest.useFakeTimers({ now: new Date('2026-03-10T16:00:00Z') });
  expect(['2026-03-07', '2026-03-10', '2026-03-11'].map(daysLate)).toEqual([3, 0, -1]);
});

test('a correction holds the differences, with the local tax derived anew, in the order that the service expects', () => {
  const differences = { businessAmount: 100, etcAmount: 200, etcInterestAmount: -300, etcAllocationAmount: 400 };
  const stored = storedCorrection(
    { ...basic, etcInterestAmount: 9000 },
    { ...none, ...differences, dailyAmount: 345, retireAmount: 600 },
    0,
  );
  const changed = withAmount(stored, 'employeeAmount', 12_000, 0);
  expect(JSON.stringify(correctionEntry(changed))).toBe(
    '{"type":"WITHHOLDING_DECLARE","employeeAmount":-88000,"businessAmount":100,"etcAmount":200,"etcInterestAmount":-300,' +
      '"etcAllocationAmount":400,"dailyAmount":345,"retireAmount":600,"localIncomeAmount":-7770,"reason":""}',
  );
  expect(penaltyEntry(changed)).toEqual({ type: 'ADDITIONAL_TAX', ...none, reason: '' });
});

test('no penalty stays on a local tax that has been corrected away', () => {
  const late = storedCorrection(basic, none, 30);
  const penalties = { ...none, employeeAmount: 3750, localIncomeAmount: 370 };
  expect(penaltyEntry(late)).toEqual({ type: 'ADDITIONAL_TAX', ...penalties, reason: '' });
  expect(withAmount(late, 'employeeAmount', 0, 30).penalties).toEqual(none);
});
