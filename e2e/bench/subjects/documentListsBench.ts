/*
 * Times two lists of documents page by page, the first page against the twentieth. `twentiethPage`
 * asks for the reply of each page by number, and finds the page on the screen by the name in its
 * first row, so names must not recur across pages.
 */
import { twentiethPage, type Measurement } from '../measure';

const workplace = '/v1/expense/stores/102';
const idsOn = (page: number) => Array.from({ length: 10 }, (_, index) => page * 10 + index);
const nameOf = (id: number) => `Client ${String(id).padStart(4, '0')}`;
/**
 * Page 1 holds ids 10 to 19 and starts with `Client 0010`; page 20 starts with `Client 0200`.
 * Equal width keeps one name from being part of another.
 */
const firstRow = (page: number) => nameOf(page * 10);

const documentsOn = (page: number) =>
  idsOn(page).map((id) => ({
    documentId: id,
    documentType: 'TaxInvoice',
    issueType: 'REVENUE',
    taxType: 'VAT',
    purposeType: 'CHARGE',
    // Eight a day, so that days go on across pages.
    postedDate: `2026-03-${String(31 - Math.floor(id / 8)).padStart(2, '0')}`,
    contractorCompanyName: nameOf(id),
    totalAmount: 110_000,
    processInfo: {
      currentProcess: 400,
      processes: [100, 200, 300, 400].map((processSeq) => ({ processSeq, title: 'Step', completeDate: '2026-03-01' })),
    },
  }));

export const documentListsBench: Measurement[] = [
  twentiethPage({
    what: 'Documents',
    scene: 'closedBusinessConfirm',
    method: 'GET',
    path: `${workplace}/documents`,
    reply: (page) => ({ response: { last: false, content: documentsOn(page) } }),
    firstRow,
  }),
  twentiethPage({
    what: 'Documents to match',
    scene: 'matchingDoc',
    method: 'GET',
    path: `${workplace}/verification/unclassified-deposit`,
    // Here the rows are `response` itself, with no `last` beside them, so each page is a full ten.
    reply: (page) => ({ response: documentsOn(page) }),
    firstRow,
  }),
];
