import { useEffect } from 'react';
import { UnreadableReply } from '#/core/serverValues';
import { discardPrintedPage, htmlToPdf } from '#/platform/htmlToPdf';
import type { PrintedPage } from '#/platform/printedPage';
import { useLoad } from '#/ui/loading/useLoad';
import { getDocumentPDF } from '../../service/documentFile';

async function loadDocumentFile(documentId: number): Promise<PrintedPage> {
  const html = await getDocumentPDF(documentId, true);
  // A refusal comes as a record in the page's place.
  if (typeof html !== 'string' || html.trim() === '') throw new UnreadableReply('The reply is no page');
  return htmlToPdf(html);
}

/**
 * The document as the server draws it, in a file that belongs to this screen alone and goes with it. There is no `file`
 * while it is loaded again or after that has failed: an older state of the document must not be shown or shared.
 */
export function useDocumentFile(documentId: number) {
  const { value, isLoaded, isLoading, hasFailed, reload } = useLoad(() => loadDocumentFile(documentId), documentId);
  useEffect(() => value && (() => discardPrintedPage(value)), [value]);
  return { file: isLoaded ? value : undefined, isLoading, hasFailed, reload };
}
