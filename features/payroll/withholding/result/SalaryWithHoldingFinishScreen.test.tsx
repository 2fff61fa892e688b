import { screen } from '@testing-library/react-native';
import { getTaxPaymentWaiting } from '#/api/clients/payrollTax';
import { getCommonPayrollInfo, type PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { renderScene } from '#/testing/scene';
import { SalaryWithHoldingFinishScreen } from './SalaryWithHoldingFinishScreen';

jest.mock('#/api/clients/payrollTax');
jest.mock('#/api/clients/payrollTransfer');

test.each([
  [0, '신고완료/납부대기'],
  [1, '신고/납부완료'],
])('a filed tax whose payment stands at %i reads %s, under the day of its filing', async (taxPaymentStatus, text) => {
  jest.mocked(getCommonPayrollInfo).mockResolvedValue({ response: { yyyyMm: '2026-11' } as PayrollRunHeader });
  const days = {
    withholdingTaxReceiptDate: '2026-12-03',
    localTaxReceiptDate: '2026-12-04',
    taxPaymentDate: '2026-12-10',
  };
  jest.mocked(getTaxPaymentWaiting).mockResolvedValue({
    response: { ...days, taxPaymentStatus, taxPaymentSummaries: [] },
  });
  await renderScene(<SalaryWithHoldingFinishScreen payrollId={7} />);
  for (const shown of [text, '신고일시 : 2026-12-03']) screen.getByText(shown);
});
