/** What the endpoints below a workplace's path are written with. */
import { refuse, signed, type Call, type Endpoint } from '../../../endpoint';
import { managedStore, storeOf } from '../../../lookups';
import { emptyBooks, type Books, type Client } from '../books/books';
import { digitsOf } from '../books/documentViews';

export const workplacePath = '/v1/expense/stores/:storeId';

export function booksWithId({ world }: Pick<Call, 'world'>, storeId: number): Books {
  if (world.stores[storeId]?.module_type !== 'EXPENSE') refuse(4400, '재무 사업장이 아닙니다.');
  return (world.expense.books[storeId] ??= emptyBooks(storeId));
}

export const booksOf = (call: Call, findStore = storeOf) =>
  booksWithId(call, findStore(call, call.ids.storeId).store_id);

/** What the answer gives is the reply's `response`. A change that gives nothing is answered with the code alone. */
const endpointFor =
  (findStore: typeof storeOf) =>
  (method: string, path: string, answer: (books: Books, call: Call) => unknown): Endpoint =>
    signed(method, workplacePath + path, (call) => {
      const response = answer(booksOf(call, findStore), call);
      return response === undefined ? { success: undefined } : { response };
    });

/** For everybody who has a role in the workplace. */
export const forMembers = endpointFor(storeOf);
/** Not for those who may only look. */
export const forManagers = endpointFor(managedStore);

export function found<Row>(rows: readonly Row[], idName: keyof Row, id: unknown, name: string): Row {
  return rows.find((row) => row[idName] === Number(id)) ?? refuse(4404, `${name} 정보를 찾을 수 없습니다.`);
}

export function required(value: unknown, name: string): string {
  return typeof value === 'string' && value.trim() ? value : refuse(4401, `${name} 항목을 입력해주세요.`);
}

export function oneOf<Value extends string>(values: readonly Value[], value: unknown, name: string): Value {
  return values.find((known) => known === value) ?? refuse(4402, `${name} 항목을 확인해주세요.`);
}

/** A whole number that is not negative, sent as a number or as its digits. */
export function wholeNumber(value: unknown, name: string): number {
  return /^\d{1,15}$/.test(String(value)) ? Number(value) : refuse(4402, `${name} 항목을 확인해주세요.`);
}

export function registrationNumber(value: unknown): string {
  const digits = digitsOf(required(value, '사업자등록번호'));
  return digits.length === 10 ? digits : refuse(4402, '사업자등록번호 항목을 확인해주세요.');
}

const pageSize = 10;

/** The rows after the one with that id, the newest first. That one need not be there any more. */
export function rowsAfter<Row>(rows: readonly Row[], idName: keyof Row, cursor: string | null): Row[] {
  const idOf = (row: Row) => Number(row[idName]);
  return rows.filter((row) => !cursor || idOf(row) < Number(cursor)).sort((one, other) => idOf(other) - idOf(one));
}

export const pageOf = <Row>(rows: readonly Row[], size = pageSize) => ({
  content: rows.slice(0, size),
  last: rows.length <= size,
});

export const keywordOf = ({ query }: Call) => (query.get('keyword') ?? '').trim().toLowerCase();
export const contains = (text: string | undefined, keyword: string) => (text ?? '').toLowerCase().includes(keyword);

/** By its name, or by its registration number with or without hyphens. */
export function isClientFound(client: Client | null, keyword: string): boolean {
  const isNumber = /^\d[\d-]*$/.test(keyword);
  return (
    contains(client?.companyName, keyword) ||
    (isNumber && digitsOf(client?.bizNumber.registrationNumber).includes(digitsOf(keyword)))
  );
}
