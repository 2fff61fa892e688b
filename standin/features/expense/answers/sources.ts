/** Linking the tax portal, the payment gateway, banks and cards. Every password is right, except "wrong". */
import type { FinanceType, LinkedFinanceAccount } from '#/features/expense/service/sources';
import { open, refuse, signed, type Call } from '../../../endpoint';
import { nextId, type Books } from '../books/books';
import { banks, cardCompanies, financeTypeOf, holdingsAt, institutionOf } from '../books/institutions';
import { fetchInvoices, linkAccount } from '../seed/feeds';
import { booksWithId, forManagers, forMembers, found, required } from './workplaceCall';

/**
 * Signs a workplace in to the places its figures come from, and links its accounts and cards.
 * Logins pass through checkLogin, and what they open is remembered in the books. The order of
 * calls matters: a sync needs the tax portal's login first, or it is refused with 4411, and a card
 * company's holdings need its own login first, or they are refused with 4412. Linking looks the
 * number up among the same holdings that were listed, so the same conditions hold for both.
 */
function checkLogin(id: unknown, password: unknown): void {
  required(id, '아이디');
  const errorMessage = '아이디 또는 비밀번호가 올바르지 않습니다.';
  if (required(password, '비밀번호') === 'wrong') refuse(4410, errorMessage, { error: { errorMessage } });
}

function saveLogin(books: Books, { body }: Call): void {
  // This type carries its login in commonId and commonPassword and only switches the gateway on.
  // Any other type is read as a tax portal login.
  if (body.storeAuthType === 2) {
    checkLogin(body.commonId, body.commonPassword);
    books.hasGateway = true;
    return;
  }
  const { hometaxId, hometaxPassword } = body;
  checkLogin(hometaxId, hometaxPassword);
  // Saving the login again keeps the id it already had, and a new id is drawn only the first time.
  const storeAuthInfoId = books.taxPortal?.storeAuthInfoId ?? nextId(books, 'other');
  books.taxPortal = { storeId: books.storeId, storeAuthInfoId, hometaxId, hometaxPassword };
}

function startSync(books: Books): void {
  if (!books.taxPortal) refuse(4411, '홈택스 계정을 먼저 등록해주세요.');
  fetchInvoices(books);
  // Each start sets the counts anew, so starting again during a sync takes the progress back to 10
  // of 40.
  books.sync = { totalCount: 40, completeCount: 10, failCount: 2 };
}

/** 30 %, then 65 %, then done. */
function readSync(books: Books) {
  const { sync } = books;
  if (!sync) return { totalCount: null, completeCount: null, failCount: null };
  // Failed ones are never completed, so the count stops at 40 - 2 = 38. Successive reads answer
  // 10, 24 and 38, and then stay at 38. With the 2 failures added, that is 12, 26 and 40 of 40.
  const toFetch = (sync.totalCount ?? 0) - (sync.failCount ?? 0);
  // A new object is stored instead of changing the old one, because the reply is the state before
  // this step.
  books.sync = { ...sync, completeCount: Math.min(toFetch, (sync.completeCount ?? 0) + 14) };
  return sync;
}

function linkedInstitutions({ accounts }: Books): LinkedFinanceAccount[] {
  // The Set gives one row per institution, in the order in which each was first linked.
  return [...new Set(accounts.map(({ financeId }) => financeId))].map((financeId) => ({
    financeId,
    financeType: financeTypeOf(financeId),
    financeName: institutionOf(financeId)?.name ?? '',
    accountList: accounts
      .filter((account) => account.financeId === financeId)
      .map(({ financeId: _institution, ...account }) => account),
  }));
}

/** Banks are signed in to by the host, with the certificate; card companies want their own login first. */
function holdings(books: Books, { ids }: Call, type: FinanceType) {
  // The type picks the list that is searched, so a bank's id under the cards path is refused with
  // 4404 unless a card company has it too.
  const institution = found(type === 'BANK' ? banks : cardCompanies, 'financeId', ids.financeId, '금융기관');
  if (type === 'CARD' && !books.cardLogins.includes(institution.financeId)) refuse(4412, '카드사 로그인이 필요합니다.');
  return holdingsAt(institution);
}

function link(books: Books, call: Call, type: FinanceType, number: unknown): void {
  // The comparison is strict, so the number has to be sent exactly as the holdings list it,
  // hyphens included.
  const holding = holdings(books, call, type).find((one) => one.number === number);
  if (!holding) refuse(4404, '계좌 정보를 찾을 수 없습니다.');
  linkAccount(books, Number(call.ids.financeId), holding);
}

export const sourceEndpoints = [
  forMembers('GET', '/auth-info', (books) => books.taxPortal),
  forManagers('POST', '/auth-info', saveLogin),
  forManagers('POST', '/sync/invoice', startSync),
  forMembers('GET', '/sync/invoice/details-stat', readSync),

  signed('GET', '/v1/expense/finance/banks', () => ({ response: banks })),
  signed('GET', '/v1/expense/finance/cards', () => ({ response: cardCompanies })),
  forMembers('GET', '/setups/accounts', linkedInstitutions),
  forManagers('POST', '/setups/finance', (books, { body }) => {
    const { financeId } = institutionOf(body.financeId) ?? refuse(4404, '금융기관 정보를 찾을 수 없습니다.');
    checkLogin(body.id, body.password);
    // This is the entry that holdings looks for before it shows a company's cards.
    books.cardLogins.push(financeId);
  }),
  forManagers('GET', '/setups/banks/:financeId', (books, call) => ({
    accountList: holdings(books, call, 'BANK').map(({ name, number }) => ({
      accountName: name,
      accountNumber: number,
      currency: 'KRW',
    })),
  })),
  forManagers('GET', '/setups/cards/:financeId', (books, call) => ({
    accountList: holdings(books, call, 'CARD').map(({ name, number }) => ({
      cardName: name,
      cardNumber: number,
      currency: 'KRW',
    })),
  })),
  forManagers('POST', '/setups/banks/:financeId', (books, call) => link(books, call, 'BANK', call.body.accountNumber)),
  forManagers('POST', '/setups/cards/:financeId', (books, call) => link(books, call, 'CARD', call.body.cardNumber)),
  forManagers('PATCH', '/accounts/:id', (books, { ids, body }) => {
    // A missing memo clears the stored one.
    found(books.accounts, 'storeAccountId', ids.id, '계좌').memo = String(body.memo ?? '');
  }),

  // The app never calls this: it is how the played host says that its screens have registered a joint certificate.
  open('POST', '/host/stores/:storeId/certificate', (call) => {
    // Publishing a tax document is refused with 4423 until this is set, and the home's setup
    // status reports it.
    booksWithId(call, Number(call.ids.storeId)).hasCertificate = true;
    return { success: true };
  }),
];
