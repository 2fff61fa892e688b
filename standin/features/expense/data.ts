/** The café's expense workplace has months of books; every other one begins with nothing linked. */
import type { SharedWorld } from '../../data/world';
import type { Books } from './books/books';
import { cafeBooks, seededStamp } from './seed/cafeBooks';
import { seededProductImage } from './seed/partners';

/**
 * The MIME type is kept apart from the content, which drawing fills with bare base64, without a
 * data: prefix.
 */
export interface StoredImage {
  type: string;
  base64: string;
}

export interface ExpenseData {
  /** By workplace id. */
  books: Record<string, Books>;
  /** The image store, by key. */
  images: Record<string, StoredImage>;
}

/**
 * Shapes are drawn on a grid of 100 by 100 and shown at twice that size. Buffer.from encodes the
 * text as UTF-8, which the Hangul in the stamp needs.
 */
function drawing(shapes: string): StoredImage {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">${shapes}</svg>`;
  return { type: 'image/svg+xml', base64: Buffer.from(svg).toString('base64') };
}

/**
 * The key of the books and the id passed to cafeBooks must stay the same number. The image keys
 * are the constants exported by the seeds, so a key changed there changes here as well.
 */
export function createExpenseData(_shared: SharedWorld): ExpenseData {
  return {
    books: { 102: cafeBooks(102) },
    images: {
      [seededProductImage]: drawing(
        '<path d="M0 0h100v100H0z" fill="#f3e7d8"/><ellipse cx="50" cy="50" rx="22" ry="31" fill="#6b4226"/>' +
          '<path d="M50 20q-10 15 0 30t0 30" fill="none" stroke="#f3e7d8" stroke-width="3"/>',
      ),
      [seededStamp]: drawing(
        '<circle cx="50" cy="50" r="44" fill="none" stroke="#d22" stroke-width="5"/>' +
          '<text x="50" y="61" font-size="30" font-weight="bold" text-anchor="middle" fill="#d22">한빛</text>',
      ),
    },
  };
}
