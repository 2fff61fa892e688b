/*
 * Shows the page's HTML text itself, and reports it settled on load.
 */
import type { PrintedPageViewProps } from './PrintedPageView';
import { WebView } from './WebView';

export function PrintedPageView({ page, label, onSettled }: PrintedPageViewProps) {
  return <WebView page={{ html: page.html }} label={label} onLoad={onSettled} />;
}
