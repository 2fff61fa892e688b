/*
 * Renders one block and compares its texts in reading order: the heading with its total, then each
 * part.
 */
import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { TallyBlock } from './TallyBlock';

test('what was paid by card stands apart from invoices and cash', async () => {
  const parts = { taxInvoice: { size: 2, amount: 2000 }, card: { size: 1, amount: 1000 } };
  await renderScene(<TallyBlock word="매출" color="" hasRule={false} tally={{ size: 3, amount: 3000, ...parts }} />);
  // Text with an expression inside has an array of children, such as ₩ and 3,000, so the pieces
  // are joined before comparing.
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))).toEqual([
    ...['매출(3건)', '₩3,000'],
    ...['- 세금계산서/현금(2건)', '₩2,000'],
    ...['- 신용카드 결제(1건)', '₩1,000'],
  ]);
});
