/** The small lines under the names of clients, products and items. Each part stands only when its field is set. */
import { bizNoFormatter } from '#/core/businessNumber';
import { listOf, textOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';
import type { DocumentClientItem, DocumentItem, DocumentProductChoice } from '../../service/drafts';

const part = (before: string, value: unknown, after = '') => (value ? before + textOf(value) + after : '');
const wonPart = (before: string, amount: number) => (amount ? `${before}${numberWithCommas(amount)}원` : '');

export function clientLine(company: NonNullable<DocumentClientItem['companyInfo']>): string {
  const number = bizNoFormatter(textOf(company.registrationNumber));
  return (
    number + part(', 대표자: ', company.ownerName) + part(', 담당자: ', listOf(company.managerInfo)[0]?.managerName)
  );
}

export const priceLine = (
  price: number,
  { unit, manufacturer }: Partial<Pick<DocumentItem, 'unit' | 'manufacturer'>>,
) => wonPart('가격: ', price) + part(', 단위: ', unit) + part(', 제조사: ', manufacturer);

export const productLine = (product: DocumentProductChoice) =>
  part('', product.description, ', ') + priceLine(product.price, product);

export const itemLine = (item: Omit<DocumentItem, 'documentItemId'>) =>
  part('', item.description, ', ') +
  wonPart('공급가액: ', item.unitPrice) +
  wonPart(', 세액: ', item.taxAmount) +
  part(', 수량: ', item.quantity, textOf(item.unit)) +
  part(', 제조사: ', item.manufacturer);
