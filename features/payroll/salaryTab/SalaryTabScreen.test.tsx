import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { SalaryTabScreen } from './SalaryTabScreen';

// Lists draw their later rows by timers.
jest.useFakeTimers();

test('a run costs its wages and their tax, and counts its errors and its warnings', async () => {
  await renderScene(<SalaryTabScreen isReal={false} />);
  // Of the sample: 3,510,888 and 100,000.
  for (const text of ['₩ 3,610,888 원', '오류 1', '경고 0']) screen.getByText(text);
});
