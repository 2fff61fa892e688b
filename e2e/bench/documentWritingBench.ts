/*
 * Describes two measurements of writing documents: typing a quantity among few or many items, and
 * paging through invoices to revise. Both make up their replies from running numbers, which also
 * give the names that the rows show.
 */
import { inLongList, timeToAnswer, twentiethPage, type Measurement } from './measure';

const documents = '/v1/expense/stores/102/documents';
const numbers = (length: number, first = 1) => Array.from({ length }, (_, index) => first + index);
const clientName = (number: number) => `Client ${String(number).padStart(4, '0')}`;

export const documentWritingBench: Measurement[] = [
  inLongList(
    {
      what: 'Quantities: key to next frame',
      scene: 'taxBillFourthProcess',
      method: 'GET',
      path: `${documents}/1/items`,
      sizes: [3, 60],
      limit: 1.5,
      reply: (size) => ({
        response: {
          totalAmount: 470_800,
          documentItems: numbers(size).map((id) => ({ documentItemId: id, productName: `Item ${id}`, quantity: 1 })),
        },
      }),
    },
    async (page) => {
      // Left unanswered: the played back end does not know these items.
      await page.route(/\/items$/, () => {});
      // End puts the cursor behind what the field holds. The 2 is typed before the measured step,
      // so that only the 3 is timed.
      const field = page.getByRole('textbox').first();
      await field.press('End');
      await field.press('2');
      return timeToAnswer(page, () => field.press('3'));
    },
  ),
  twentiethPage({
    what: 'Invoices to revise',
    scene: 'editTaxBillFirstProcess',
    method: 'GET',
    path: documents,
    reply: (page) => ({
      response: {
        last: false,
        content: numbers(10, page * 10).map((id) => ({
          documentId: id,
          documentType: 'TaxInvoice',
          taxType: 'VAT',
          contractorCompanyName: clientName(id),
          totalAmount: 110_000,
          approvalNum: `20${id}`,
        })),
      },
    }),
    // Must name the first entry of the same page's reply: page 2 holds 20 to 29 and begins with
    // "Client 0020".
    firstRow: (page) => clientName(page * 10),
  }),
];
