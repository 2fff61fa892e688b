/** An HTML page as a file that can be shown and shared: a PDF on phones, the page itself in browsers. */
export interface PrintedPage {
  html: string;
  /** A `file://` or `blob:` address that no other page has. */
  filePath: string;
  ending: 'pdf' | 'html';
  mimeType: string;
}

const policy = `<meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'; object-src 'none'; frame-src 'none'">`;

/**
 * For where the page is opened by something that runs scripts: the printer of iOS, or a browser that opens the saved
 * file. The rule stands before all that others have written; only the doctype must come first, or the layout changes.
 */
export const withoutScripts = (html: string): string => html.replace(/^\s*(<!doctype[^>]*>)?/i, `$1${policy}`);
