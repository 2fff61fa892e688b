/*
 * Measures typing into the quantities of an invoice, and paging through the invoices to revise.
 * Typing is looked at in two ways: `keyInQuantity` times keys with 3 and with 60 items, and
 * `drawingsWhileTyping` counts which rows are drawn again. Both use the scene and replies of
 * `quantities`.
 */
import { reachScene } from '../../tour/reach';
import { untilQuiet } from '../../tour/steps';
import {
  answerWith,
  inLongList,
  inNewPage,
  median,
  noteDrawings,
  timeToAnswer,
  twentiethPage,
  type LongList,
  type Measurement,
} from '../measure';

const documents = '/v1/expense/stores/102/documents';
const numbers = (length: number, first = 1) => Array.from({ length }, (_, index) => first + index);
const clientName = (number: number) => `Client ${String(number).padStart(4, '0')}`;

const quantities: LongList = {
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
};

/**
 * Eight times `2` and seven times Backspace, in turn: the quantity goes from 1 to 12 and back, so
 * it never grows longer than two digits.
 */
const keys = numbers(15).map((count) => (count % 2 === 1 ? '2' : 'Backspace'));

const keyInQuantity = inLongList(quantities, async (page) => {
  // Left unanswered: the played back end does not know these items.
  await page.route(/\/items$/, () => {});
  const field = page.getByRole('textbox').first();
  // With the caret at the end, Backspace takes away the `2` just typed and not the 1.
  await field.press('End');
  // The wait for the next frame is anything up to 17 ms, so one key says little.
  const times: number[] = [];
  for (const key of keys) times.push(await timeToAnswer(page, () => field.press(key)));
  return median(times);
});

/**
 * Counts do not depend on how busy the machine is, so one run is enough and no turns are taken.
 */
const drawingsWhileTyping: Measurement = (bench) =>
  inNewPage(bench, async (page) => {
    // Each change is answered with all the items anew, as the server does.
    for (const method of ['GET', 'PATCH']) await answerWith(bench, method, quantities.path, quantities.reply(60));
    await noteDrawings(page);
    await reachScene(page, bench.address, quantities.scene);
    // Opening the scene has drawn every row already; only what typing causes may count.
    await page.evaluate(() => void window.drawn.splice(0));
    for (const quantity of ['2', '23', '234']) {
      await page.getByRole('textbox').first().fill(quantity);
      // Each change has to settle before the next, or drawings of two changes could merge into
      // one.
      await untilQuiet(page);
    }
    // Entries without a `documentItemId` are dropped here, as they are not rows.
    const rows = await page.evaluate(() => window.drawn.flatMap(({ documentItemId }) => documentItemId ?? []));
    const own = rows.filter((id) => id === 1).length;
    // The limit of 0 would also be met if nothing were counted at all. The row typed in must be
    // drawn, so its absence shows that the counting is broken.
    if (own === 0) throw new Error('Drawings of the rows are not being counted');
    return {
      what: 'Quantities: drawn while three are typed',
      unit: 'times',
      first: ['own row', own],
      second: ['59 others', rows.length - own],
      limit: 0,
    };
  });

export const documentWritingBench: Measurement[] = [
  drawingsWhileTyping,
  keyInQuantity,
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
    // Must agree with the ids in `reply`: page 3 starts at 30, so `Client 0030`.
    firstRow: (page) => clientName(page * 10),
  }),
];
