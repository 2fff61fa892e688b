/** A browser makes a PDF only through its print dialog, so the file is the page itself. */
import { withoutScripts, type PrintedPage } from './printedPage';

export async function htmlToPdf(html: string): Promise<PrintedPage> {
  const mimeType = 'text/html';
  const filePath = URL.createObjectURL(new Blob([withoutScripts(html)], { type: mimeType }));
  return { html, filePath, ending: 'html', mimeType };
}

export function discardPrintedPage({ filePath }: PrintedPage): void {
  URL.revokeObjectURL(filePath);
}
