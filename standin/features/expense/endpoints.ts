/*
 * Joins the endpoint lists of the single subjects into one table, keyed by the back end that they
 * belong to. It holds no logic of its own: each list is built in its own module and read once,
 * when this one loads.
 */
import type { BackEnds } from '../../endpoint';
import { businessEndpoints } from './answers/business';
import { clientEndpoints } from './answers/clients';
import { documentEndpoints } from './answers/documents';
import { draftEndpoints } from './answers/drafts';
import { homeEndpoints } from './answers/home';
import { imageEndpoints } from './answers/images';
import { matchingEndpoints } from './answers/matching';
import { payrollLinkEndpoints } from './answers/payrollLink';
import { productEndpoints } from './answers/products';
import { publishingEndpoints } from './answers/publishing';
import { sourceEndpoints } from './answers/sources';

/**
 * The expense lists are spread into one flat array in the order written, while payroll takes its
 * single list as it is.
 */
export const expenseBackEnds: BackEnds = {
  expense: [
    ...homeEndpoints,
    ...businessEndpoints,
    ...sourceEndpoints,
    ...clientEndpoints,
    ...productEndpoints,
    ...draftEndpoints,
    ...publishingEndpoints,
    ...documentEndpoints,
    ...matchingEndpoints,
    ...imageEndpoints,
  ],
  payroll: payrollLinkEndpoints,
};
