/*
 * Renders the whole tab with the payroll client mocked, once with samples and then through the
 * creation of a run while the year changes. The second test moves the fake clock by hand and then
 * reads the arguments of the mocked calls.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { createPayroll, getPayrollProject } from '#/api/clients/payrollTransfer';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { renderScene, returnToApp } from '#/testing/scene';
import { SalaryTabScreen } from './SalaryTabScreen';

jest.mock('#/api/clients/payrollTransfer');

// Lists draw their later rows by timers.
jest.useFakeTimers();

test('a run costs its wages and their tax, and counts its errors and its warnings', async () => {
  await renderScene(<SalaryTabScreen isReal={false} />);
  // Of the sample: 3,510,888 and 100,000.
  for (const text of ['₩ 3,610,888 원', '오류 1', '경고 0']) screen.getByText(text);
});

// In front, the tiles keep the months they had at 23:58, November and December. After a return
// they are counted from January, so December is now last month and November is gone; both picks
// end at 2026-12.
test.each([
  ['in front', '이번달', '2026-12'],
  ['in front', '지난달', '2026-11'],
  ['aside', '이번달', '2026-12'],
  ['aside', '지난달', '2026-12'],
])(
  'over New Year’s Eve with the app left %s the tile "%s" creates the run that it names',
  async (place, name, month) => {
    for (const call of [createPayroll, getPayrollProject] as unknown[] as jest.Mock[]) call.mockResolvedValue({});
    jest.setSystemTime(Date.parse('2026-12-31T23:58'));
    await renderScene(<SalaryTabScreen isReal />);
    // A second of fake time inside act lets due timers and settled promises take effect before the
    // next press.
    const press = async (target: ReturnType<typeof screen.getByText>) => {
      fireEvent.press(target);
      await act(async () => jest.advanceTimersByTime(1000));
    };
    await press(screen.getByRole('button', { name: '프로젝트 추가' }));
    await press(screen.getByText('다음'));
    await press(screen.getByRole('radio', { name: new RegExp(name) }));
    jest.setSystemTime(Date.parse('2027-01-01T00:02'));
    if (place === 'aside') await returnToApp();

    const shown = screen.getByRole('radio', { checked: true });
    within(shown).getByText(new RegExp(storeTime(`${month}-01`).format(strings.YYYY_M)));
    await press(screen.getByText('생성하기'));
    expect(jest.mocked(createPayroll).mock.lastCall).toEqual([expect.objectContaining({ yyyyMm: month })]);
    // Months written year first with two digits compare correctly as strings, so this checks that
    // the last fetch covers the new run's month.
    const [, first, last] = jest.mocked(getPayrollProject).mock.lastCall!;
    expect([first <= month, month <= last]).toEqual([true, true]);
  },
);
