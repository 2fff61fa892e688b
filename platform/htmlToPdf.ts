import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { withoutScripts, type PrintedPage } from './printedPage';

/** In points. The library's own default is the American letter. */
const a4 = { width: 595, height: 842 };

/** Each call writes a file of its own into the cache, under a random name. */
export async function htmlToPdf(html: string): Promise<PrintedPage> {
  const { uri } = await printToFileAsync({ html: withoutScripts(html), ...a4 });
  return { html, filePath: uri, ending: 'pdf', mimeType: 'application/pdf' };
}

export function discardPrintedPage({ filePath }: PrintedPage): void {
  try {
    new File(filePath).delete();
  } catch {
    // The system empties the cache by itself.
  }
}
