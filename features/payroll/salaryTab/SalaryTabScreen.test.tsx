import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { SalaryTabScreen } from './SalaryTabScreen';

// Lists draw their later rows by timers.
beforeAll(() => jest.useFakeTimers());

test('a run costs its wages and their tax', async () => {
  await renderScene(<SalaryTabScreen isReal={false} />);
  // Of the sample: 3,510,888 and 100,000.
  screen.getByText('₩ 3,610,888 원');
});
