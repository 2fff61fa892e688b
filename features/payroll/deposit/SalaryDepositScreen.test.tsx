import { screen } from '@testing-library/react-native';
import * as client from '#/api/clients/payrollTransfer';
import { renderScene } from '#/testing/scene';
import { SalaryDepositScreen } from './SalaryDepositScreen';

jest.mock('#/api/clients/payrollTransfer');

const withdrawal = {
  pay_sum: 4000,
  withholding_sum: 300,
  view_trd_amt: 4300,
  vact_bank_name: '신한은행',
  vact_acct_no: '1',
  vact_account_holder: '한빛카페',
  bank_name: '농협',
  bank_acct_no: '2',
  salary_withdraw_dday: '2026-12-30',
  withholding_dday: '2027-01-10',
  tax_declare_enabled: true,
};

test.each([
  ['VIRTUAL_ACCOUNT', '입금 가상계좌 : 신한은행 1(한빛카페)'],
  ['FIRM_BANKING', '출금계좌 : 농협 2'],
])('a deposit by %s names its account, and wages and tax with their own amounts and days', async (type, account) => {
  const server = jest.mocked(client);
  const run = { salaryPeriodStartDate: '2026-12-01', salaryPeriodEndDate: '2026-12-31', firstStaffName: '이나래' };
  server.getCommonPayrollInfo.mockResolvedValue({ response: run as client.PayrollRunHeader });
  server.getSalaryWithDraw.mockResolvedValue({
    response: { ...withdrawal, withdraw_type: type } as client.SalaryWithdrawInfo,
  });
  server.getValidationError.mockResolvedValue({ response: [] });
  server.getPageInfo.mockResolvedValue({ response: {} as client.PayrollPageInfo });
  await renderScene(<SalaryDepositScreen payrollId={7} isReal status={0} processValue={3} />);
  for (const text of [
    '₩4,300',
    '(세후급여 : ₩ 4,000  원천세 : ₩ 300)',
    account,
    '급여이체 예정일 : 2026-12-30',
    '원천세 납부 예정일 : 2027-01-10',
  ]) {
    screen.getByText(text);
  }
});
