/** The banks and card companies that can be linked. */
import type { FinanceInstitution, FinanceType } from '#/features/expense/service/sources';

const numbered = (firstId: number, names: readonly string[]): FinanceInstitution[] =>
  names.map((entry, index) => ({ financeId: firstId + index, code: entry.slice(0, 4), name: entry.slice(5) }));

/** In the order of their codes; the app has no logo for the last. */
export const banks = numbered(1, [
  '0002 산업은행',
  '0003 기업은행',
  '0004 국민은행',
  '0007 수협은행',
  '0011 농협은행',
  '0020 우리은행',
  '0023 SC제일은행',
  '0027 씨티은행',
  '0031 대구은행',
  '0032 부산은행',
  '0034 광주은행',
  '0035 제주은행',
  '0037 전북은행',
  '0039 경남은행',
  '0045 새마을금고',
  '0048 신협',
  '0071 우체국',
  '0081 하나은행',
  '0088 신한은행',
  '0089 케이뱅크',
  '0090 카카오뱅크',
  '0092 토스뱅크',
  '0103 SBI저축은행',
  '0199 새솔저축은행',
]);

export const cardCompanies = numbered(101, [
  '0301 국민카드',
  '0302 현대카드',
  '0303 삼성카드',
  '0304 농협카드',
  '0305 비씨카드',
  '0306 신한카드',
  '0309 우리카드',
  '0311 롯데카드',
  '0313 하나카드',
]);

export const institutionOf = (financeId: unknown) =>
  [...banks, ...cardCompanies].find((institution) => institution.financeId === Number(financeId));

export const financeTypeOf = (financeId: number): FinanceType => (financeId > 100 ? 'CARD' : 'BANK');

/** What an owner's login shows at an institution. */
export function holdingsAt({ code, financeId }: FinanceInstitution): { name: string; number: string }[] {
  return financeTypeOf(financeId) === 'BANK'
    ? ['사업자 통장', '세금 적립 통장'].map((name, index) => ({ name, number: `${code}01-55-50010${index}` }))
    : ['사업자 카드', '주유 카드'].map((name, index) => ({ name, number: `9${code.slice(1)}-****-****-500${index}` }));
}
