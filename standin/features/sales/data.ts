import type { CallTranscript } from '#/features/sales/service/records';
import { chanceFrom } from '../../data/random';
import type { SharedWorld } from '../../data/world';
import { createBook, type SalesBook } from './book';

export interface SalesData {
  /** By workplace. One that is made later begins with an empty book. */
  books: Record<string, SalesBook>;
  /** By recording, from the time it is first asked for. */
  transcripts: Record<string, CallTranscript>;
}

export function createSalesData(_shared: SharedWorld): SalesData {
  return {
    books: {
      // Contacts that fill their last page exactly, and lists that fall one short of a page.
      203: createBook(203, { leads: 130, contacts: 100 }, chanceFrom(203)),
      302: createBook(302, { leads: 49, contacts: 49 }, chanceFrom(302)),
    },
    transcripts: {},
  };
}
