import { PdfView } from './PdfView';
import type { PrintedPage } from './printedPage';

export interface PrintedPageViewProps {
  page: PrintedPage;
  /** What screen readers call it in a browser. */
  label: string;
  /** It is shown, or cannot be. */
  onSettled: () => void;
}

export function PrintedPageView({ page, onSettled }: PrintedPageViewProps) {
  return <PdfView uri={page.filePath} isPaged onLoad={onSettled} onFail={onSettled} />;
}
