/*
 * Draws the form with a few values laid over the empty facts and settings, and checks that each
 * control shows and changes its own field.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { factsOf, settingsOf } from '../settings';
import { SalarySettingForm } from './SalarySettingForm';

const change = jest.fn();
const draw = (facts: object, settings = {}) =>
  renderScene(
    <SalarySettingForm
      facts={{ ...factsOf({}), ...facts }}
      settings={{ ...settingsOf({}), ...settings }}
      change={change}
      changeDeductValue={() => {}}
    />,
  );

test.each([
  ['5. 연장근무수당', 'overWork'],
  ['6. 야간근무수당', 'nightWork'],
  ['7. 휴일근무수당', 'holidayWork'],
  ['8. 주휴수당', 'weeklyWork'],
  ['9. 연차수당', 'annualWork'],
])('%s has the rule of the workplace beside it, and changes nothing else', async (title, name) => {
  // The workplace pays while the person's index is 1, not paid, so a mix-up of the two would show.
  // The key expected differs from case to case, so a call left from the one before cannot pass.
  await draw({ [`${name}CompanyPay`]: true }, { [`${name}Index`]: 1 });
  screen.getByText(`${title}(사업장 설정값 : 지급함)`);
  fireEvent.press(screen.getByRole('tab', { name: '지급안함', selected: true }));
  expect(change).toHaveBeenLastCalledWith({ [`${name}Index`]: 1 });
});

// Of 5 dependants 2 are children, which leaves 5 − 2 = 3 others.
test('children are not counted a second time among the rest of the family', async () => {
  await draw({ dependencyNum: 5, underTwenty: 2 });
  screen.getByText('- 7세 ~ 20세 이하 자녀 수: 2명');
  screen.getByText('- 그 외: 3명');
});

test.each([
  ['국민연금', 'nationalPension'],
  ['건강보험', 'healthInsurance'],
  ['고용보험', 'hireInsurance'],
])('%s has its own mark and its own pay', async (title, name) => {
  // Only one insurance is set, so a control wired to another's field fails.
  await draw({}, { [name]: true, [`${name}Amount`]: 3_150_000 });
  screen.getByRole('checkbox', { name: new RegExp(title), checked: true });
  expect(screen.getByLabelText(`${title} 보수월액`)).toHaveProp('value', '3,150,000 원');
});
