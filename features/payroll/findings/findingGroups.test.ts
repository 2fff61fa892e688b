import type { PayrollValidationItem } from '#/api/clients/payrollTransfer';
import { findingGroups } from './findingGroups';

const finding = (code: string, risk: string) => ({ code, risk, title: code, data: ['-'] }) as PayrollValidationItem;

test('findings go to the step of their hundreds, and those of no step or no known risk nowhere', () => {
  const groups = findingGroups([
    finding('004', 'ERROR'),
    finding('210', 'ERROR'),
    finding('102', 'WARNING'),
    finding('201', 'ERROR'),
    finding('202', 'NOTE'),
    finding('401', 'ERROR'),
  ]);
  expect(groups).toMatchObject([
    { warnings: ['102', '-'], errors: [] },
    { warnings: [], errors: ['210', '201', '-'] },
    { isEmpty: true },
  ]);
});
