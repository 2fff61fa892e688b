/** A document as the server draws it. */
import type { Id } from '#/api/clients/endpoint';
import { expenseAPI } from '#/api/request';
import { storePath } from './storeCall';

/** Whatever the server has answered: the page as a text, or else an envelope that says why there is none. */
export async function getDocumentPDF(documentId: Id, _asHtml: true): Promise<unknown> {
  return expenseAPI(await storePath(`/documents/${documentId}/html`), 'get', {}, true);
}
