/** Clients and their contact persons. A change puts new parts in place of the old, which documents may still hold. */
import type { ClientCompanyRecord, ClientManagerFields } from '#/features/expense/service/clients';
import type { Call } from '../../../endpoint';
import { nextId, type Books, type Client } from '../books/books';
import { shopNamed } from '../seed/feeds';
import {
  forMembers,
  found,
  isClientFound,
  keywordOf,
  pageOf,
  registrationNumber,
  required,
  rowsAfter,
} from './workplaceCall';

export const clientWithId = (books: Books, id: unknown) => found(books.clients, 'companyId', id, '거래처');

/** The clients that the call searches for, from its cursor on. */
export function clientsAskedFor(books: Books, call: Call): Client[] {
  // The search comes before the cursor, so the pages run through the fitting clients only.
  const fitting = books.clients.filter((client) => isClientFound(client, keywordOf(call)));
  return rowsAfter(fitting, 'companyId', call.query.get('indexId'));
}

/**
 * Gives a new client and leaves the old one as it was, so a check that throws has changed nothing.
 * Id, store and contact persons are put back after the changes: a body cannot overwrite them, and
 * contact persons have endpoints of their own.
 */
function changed(client: Client, changes: Partial<Client>): Client {
  const { companyId, storeId, managerList } = client;
  const result = { ...client, ...changes, companyId, storeId, managerList };
  required(result.companyName, '상호');
  required(result.ownerName, '대표자');
  // A new object, because writing into the old `bizNumber` would also alter any document that
  // still holds it.
  const bizNumber = {
    ...result.bizNumber,
    registrationNumber: registrationNumber(result.bizNumber.registrationNumber),
  };
  return { ...result, bizNumber };
}

/**
 * Picks the five known fields and drops the rest of the body. What is left out becomes empty text,
 * so an update has to send all five to keep them.
 */
function contactFrom({ body }: Call): ClientManagerFields {
  const { managerName = '', department = '', contact = '', phone = '', email = '' } = body;
  return { managerName, department, contact, phone, email };
}

const recordOf = ({ isClosed: _isClosed, ...record }: Client): ClientCompanyRecord => record;

export const clientEndpoints = [
  forMembers('GET', '/companies', (books, call) => pageOf(clientsAskedFor(books, call)).content.map(recordOf)),
  forMembers('GET', '/companies/:id', (books, { ids }) => recordOf(clientWithId(books, ids.id))),
  forMembers('POST', '/companies', (books, { body }) => {
    // The client from `shopNamed` supplies what the body leaves out. Its id and store are replaced
    // last, after the checks in `changed` have passed.
    const client = { ...changed(shopNamed(''), body), companyId: nextId(books, 'client'), storeId: books.storeId };
    books.clients.push(client);
    return { companyId: client.companyId };
  }),
  forMembers('PATCH', '/companies/:id', (books, { ids, body }) => {
    const client = clientWithId(books, ids.id);
    // Writes into the same client, so whoever holds the client itself sees the change, while its
    // business number is a new object.
    Object.assign(client, changed(client, body));
  }),
  forMembers('DELETE', '/companies/:id', (books, { ids }) => {
    books.clients.splice(books.clients.indexOf(clientWithId(books, ids.id)), 1);
  }),
  forMembers('POST', '/companies/:id/managers', (books, call) => {
    const client = clientWithId(books, call.ids.id);
    // A new list instead of a `push`, as the old list may still be held elsewhere.
    client.managerList = [...client.managerList, { ...contactFrom(call), companyManagerId: nextId(books, 'other') }];
  }),
  forMembers('PUT', '/companies/:id/managers/:managerId', (books, call) => {
    const client = clientWithId(books, call.ids.id);
    const old = found(client.managerList, 'companyManagerId', call.ids.managerId, '담당자');
    // Only the matching person is replaced; spreading `old` first keeps the `companyManagerId`,
    // which `contactFrom` does not give.
    client.managerList = client.managerList.map((one) => (one === old ? { ...old, ...contactFrom(call) } : one));
  }),
];
