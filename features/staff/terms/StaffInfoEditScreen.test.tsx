import { fireEvent, screen } from '@testing-library/react-native';
import { environmentVariables } from '#/api/clients/environmentVariables';
import { getEmployment } from '#/api/clients/staff';
import { getCommutePolicy } from '#/api/clients/storePolicy';
import { getMainProfile } from '#/api/clients/user';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';
import { renderScene, settle } from '#/testing/scene';
import { StaffInfoEditScreen } from './StaffInfoEditScreen';

jest.mock('#/api/clients/environmentVariables');
jest.mock('#/api/clients/staff');
jest.mock('#/api/clients/storePolicy');
jest.mock('#/api/clients/user');
jest.mock('#/domain/payroll/payrollLink');

test.each([
  ['employment', getEmployment],
  ['policy', getCommutePolicy],
  ['payroll link', ensurePayrollLink],
])('terms are typed only into a form with the pay, also after the %s was lost', async (_name, call) => {
  await AuthService.getInstance().setItem('payroll_authenticated', 'true');
  jest.mocked(environmentVariables).mockResolvedValue({ entities: [] } as never);
  jest.mocked(getEmployment).mockRejectedValue({ return_code: 7007 });
  jest.mocked(getCommutePolicy).mockResolvedValue({ commutePolicyRequest: null } as never);
  jest.mocked(getMainProfile).mockResolvedValue({ userProfileFormDto: {} } as never);
  (call as jest.Mock).mockRejectedValueOnce('told already');
  await renderScene(<StaffInfoEditScreen store_id="101" user_info={{ user_id: 7 }} isNewStaff />);
  expect(screen.queryByLabelText('소속 / 부서')).toBeNull();

  fireEvent.press(screen.getByText(strings.checkAgain));
  await settle();
  expect(screen.getByLabelText('소속 / 부서')).toBeTruthy();
  expect(screen.getByText('연봉')).toBeTruthy();
});
