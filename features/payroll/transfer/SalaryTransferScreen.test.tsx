/*
 * Renders the transfer screen against a mocked payroll client and checks the amounts and texts it
 * shows.
 */
import { screen } from '@testing-library/react-native';
import * as client from '#/api/clients/payrollTransfer';
import { renderScene } from '#/testing/scene';
import { SalaryTransferScreen } from './SalaryTransferScreen';

jest.mock('#/api/clients/payrollTransfer');
// Lists draw their later rows by timers.
jest.useFakeTimers();

test('the total and every row show what is paid after tax', async () => {
  const service = jest.mocked(client);
  // The gross 2500 and net 2300 differ on purpose, so the row's text tells which field was used.
  // The total works alike, with 4000 against 4300.
  const person = { staff_name: '이나래', salary_type: 3, payment_salary: 2500, pay_sum: 2300 };
  service.getCommonPayrollInfo.mockResolvedValue({ response: { yyyyMm: '2026-12' } as client.PayrollRunHeader });
  service.getTransferInfo.mockResolvedValue({ data: [person as client.TransferStaffItem] });
  service.getSalaryWithDraw.mockResolvedValue({
    response: {
      ...{ pay_sum: 4000, withholding_sum: 300, view_trd_amt: 4300 },
      ...{ salary_withdraw_dday: '2026-12-30', withholding_dday: '2027-01-10' },
    } as client.SalaryWithdrawInfo,
  });
  await renderScene(<SalaryTransferScreen payrollId={7} isReal nowProcessValue={4} />);
  // getByText throws when nothing matches, so no expect is needed. The total has no space after
  // the won sign, but a row has one.
  for (const text of ['₩4,000', '급여이체 예정일 : 2026-12-30', '월급직', '₩ 2,300']) screen.getByText(text);
});
