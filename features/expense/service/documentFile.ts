/** A document as the server draws it. */
import type { Id } from '#/api/clients/endpoint';
import { generateCommonHeaderData } from '#/api/reply';
import { expenseAPI } from '#/api/request';
import { BASE_DOMAIN_EXPENSE } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { currentUserId } from '#/core/storage/currentIds';
import { dayjs } from '#/core/time';
import { downloadFile } from '#/platform/download';
import { documentsFolder } from '#/platform/files';
import { storePath } from './storeCall';

type DownloadedPdf = { path: string; fileName: string } | '';

/** Whatever the server has answered: the page as a text, or else an envelope that says why there is none. */
export function getDocumentPDF(documentId: Id, asHtml: true): Promise<unknown>;
/** Downloads the server's own PDF; an empty text when that fails. */
export function getDocumentPDF(documentId: Id, asHtml?: false): Promise<DownloadedPdf>;
export async function getDocumentPDF(documentId: Id, asHtml = false): Promise<unknown> {
  const path = await storePath(`/documents/${documentId}`);
  return asHtml ? expenseAPI(`${path}/html`, 'get', {}, true) : downloadPdf(`${path}/pdf`).catch(() => '');
}

async function downloadPdf(path: string): Promise<DownloadedPdf> {
  const storage = AuthService.getInstance();
  const userId = await currentUserId();
  const json = 'application/json;charset=UTF-8';
  const headers = {
    'Content-Type': json,
    Accept: json,
    'access-token': (await storage.getToken()) ?? '',
    user_id: userId,
    ...generateCommonHeaderData(),
    'x-kelvo-user-id': userId,
  };
  const fileName = `Vontrel_REPORT_${dayjs().format('YYYY-MM-DD')}.pdf`;
  const download = { address: BASE_DOMAIN_EXPENSE + path, headers, folder: documentsFolder(), name: fileName };
  return { path: await downloadFile(download), fileName };
}
