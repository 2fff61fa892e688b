/*
 * Checks how a report is made from the scene's properties, a date and a signer. The months worked
 * are tested alone first, then the acquisition report, then the loss report that uses those
 * months. Most expectations match only part of the report, so fields that a test does not name are
 * left unchecked.
 */
import { acquisitionReport, lossReport, monthsWorked, type InsuranceReportProps } from './insuranceReport';

const signer = { storeId: '101', userId: '1001', signature: 'data:image/png;base64,AA' };
const given = (values: Partial<InsuranceReportProps>) => values as InsuranceReportProps;

// Only year and month count, not the day. From 2023-03 to 2024-06 the year before has 12 - 3 + 1 =
// 10 months and the year of the loss 6 + 1 = 7, while within one year it is the plain difference,
// 6 - 2 = 4. An earlier start than the year before gives 12. A loss before the joining gives 0,
// and so does an empty date, whose year is NaN and fails both comparisons.
test.each([
  ['2023-03-15', '2024-06-30', 10, 7],
  ['2024-02-01', '2024-06-30', 0, 4],
  ['2021-05-01', '2024-01-31', 12, 2],
  ['2023-12-31', '2024-01-01', 1, 2],
  ['2023-01-01', '2024-12-31', 12, 13],
  ['2024-06-01', '2024-06-30', 0, 0],
  ['2024-08-01', '2024-06-30', 0, 0],
  ['2025-01-01', '2024-06-30', 0, 0],
  ['', '2024-06-30', 0, 0],
])('joined %s and left %s: %i months the year before, %i in that year', (joined, lost, previous, present) => {
  expect(monthsWorked(joined, lost)).toEqual({ previous, present });
});

test('employment insurance brings the one for accidents, and the hours of a week', () => {
  // The weekly hours are rounded up, 37.5 to '38', and sent as text.
  const report = given({ hireData: { key: '531', content: '조리사' }, weeklyWorkTime: 37.5, monthlySalary: 2_000_000 });
  expect(acquisitionReport(report, '2024-06-01', signer)).toMatchObject({
    employmentInsurance: true,
    industrialAccidentInsurance: true,
    industrialAccidentInsuranceCode: '531',
    healthInsurance: false,
    healthInsuranceName: '',
    weeklyWorkTime: '38',
    monthlySalary: '2,000,000',
  });
});

test('each insurance is reported under its own code and name', () => {
  // Three different codes and names, so that a mix-up between the insurances would show. The one
  // for accidents repeats the employment reason.
  const reasons = {
    hireData: { key: 11, content: '고용' },
    healthData: { key: 22, content: '건강' },
    peopleData: { key: 33, content: '연금' },
  };
  expect(acquisitionReport(given(reasons), '2024-06-01', signer)).toMatchObject({
    qualificationDate: '2024-06-01',
    ...{ employmentInsuranceCode: 11, employmentInsuranceName: '고용' },
    ...{ industrialAccidentInsuranceCode: 11, industrialAccidentInsuranceName: '고용' },
    ...{ healthInsuranceCode: 22, healthInsuranceName: '건강' },
    ...{ nationalPensionCode: 33, nationalPensionName: '연금' },
  });
});

// An empty object is truthy, unlike the other three, but has no key, and it is the key that
// decides. The 40 hours are then dropped for the number 0, since they are stated only with
// employment insurance.
test.each([[undefined], [null], [''], [{}]] as const)('%j reports no insurance', (empty) => {
  const report = given({ hireData: empty, healthData: empty, weeklyWorkTime: 40 });
  expect(acquisitionReport(report, '2024-06-01', signer)).toMatchObject({
    employmentInsurance: false,
    industrialAccidentInsurance: false,
    employmentInsuranceCode: '',
    weeklyWorkTime: 0,
  });
  expect(lossReport(report, '2024-06-01', signer)).toMatchObject({
    presentTotalAnnualRemuneration: '0',
    previousTotalAnnualRemuneration: '0',
  });
});

test('a loss states the months and the pay of two years', () => {
  // A key of 0 still counts as a code, so the insurance is reported. One amount is a number and
  // the other a text that already has commas; both come out in the same form.
  const healthData = { key: 0, content: '퇴직', exitAmount: 18_000_000, preExitAmount: '30,000,000' };
  expect(lossReport(given({ healthData, joinDate: '2023-03-02' }), '2024-06-30', signer)).toMatchObject({
    healthInsurance: true,
    disqualificationDate: '2024-06-30',
    presentMonthOfWorking: '7',
    previousMonthOfWorking: '10',
    presentTotalAnnualRemuneration: '18,000,000',
    previousTotalAnnualRemuneration: '30,000,000',
  });
});
