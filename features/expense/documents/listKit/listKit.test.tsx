import { render, screen } from '@testing-library/react-native';
import { CommonData } from '#/core/commonData';
import { Flag, RenderDocKind } from './chips';
import { RenderSectionHeader } from './listParts';
import { stepStatusAt } from './processSteps';

test('a kind that the app does not know gets no chip, and a document issued by hand no ribbon', () => {
  expect(render(<RenderDocKind kind="Voucher" />).toJSON()).toBeNull();
  expect(render(<Flag isEnabled={false} />).toJSON()).toBeNull();
  expect(render(<RenderDocKind kind="Card" />).getByText('신용카드')).toBeTruthy();
});

test("a section is headed by the workplace's day, and by nothing when it has no date", () => {
  jest.spyOn(CommonData.getInstance(), 'getTimezone').mockReturnValue('Asia/Seoul');
  render(<RenderSectionHeader section={{ title: '2026-03-06T15:30:00Z' }} />);
  expect(screen.getByText('2026년 3월 7일')).toBeTruthy();
  render(<RenderSectionHeader section={{ title: undefined as never }} />);
  expect(screen.queryByText(/년|Invalid/)).toBeNull();
});

test.each([
  [1, ['finished', 'current', 'unfinished']],
  [-1, ['unfinished', 'unfinished', 'unfinished']],
])('the steps seen from position %i', (position, states) => {
  expect([0, 1, 2].map((index) => stepStatusAt(index, position))).toEqual(states);
});
