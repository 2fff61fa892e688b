/**
 * Every operation of the expense back end at a glance. Each resolves with the whole reply, and rejects once the user
 * has read why it failed. Screens import an operation from the file that defines it.
 */
import * as business from './business';
import * as clients from './clients';
import * as documentFile from './documentFile';
import * as documents from './documents';
import * as drafts from './drafts';
import * as home from './home';
import * as matching from './matching';
import * as products from './products';
import * as sources from './sources';

export const ExpenseService = {
  ...home,
  ...business,
  ...sources,
  ...drafts,
  ...documents,
  ...documentFile,
  ...matching,
  ...clients,
  ...products,
};
