/*
 * Fetches a PDF document and draws it into the view as a column of canvases, one for each page.
 * The effect starts this anew for each `uri`, and its cleanup aborts the run before and empties
 * the view. `onLoad` comes with the first page already, so a later page that fails can still bring
 * `onFail` after it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PdfViewProps } from './PdfView';

export type { PdfViewProps };

/** The PDF library is large, so it comes when the first document does. */
async function readPdf(data: ArrayBuffer) {
  const [{ getDocument }] = await Promise.all([import('pdfjs-dist'), import('pdfjs-dist/build/pdf.worker.mjs')]);
  return getDocument({ data, isEvalSupported: false, verbosity: 0 }).promise;
}

/** Draws page after page, each as wide as the view and sharp on its screen. */
async function drawPdf(uri: string, place: HTMLElement, signal: AbortSignal, onFirstPage: () => void): Promise<void> {
  const reply = await fetch(uri, { signal, credentials: 'omit' });
  // `fetch` does not reject on an error status, so a 404 is turned into a failure here.
  if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
  const pdf = await readPdf(await reply.arrayBuffer());
  try {
    for (let number = 1; number <= pdf.numPages && !signal.aborted; number++) {
      const page = await pdf.getPage(number);
      const canvas = document.createElement('canvas');
      // In a view 400 wide on a screen of ratio 2, a page 600 wide gets scale 800 / 600: 800 dots,
      // shown at a width of 400.
      const scale = (place.clientWidth * window.devicePixelRatio) / page.getViewport({ scale: 1 }).width;
      const viewport = page.getViewport({ scale });
      Object.assign(canvas, { width: viewport.width, height: viewport.height });
      canvas.style.cssText = 'display:block;width:100%;border-bottom:10px solid #e7e9ef';
      await page.render({ canvas, viewport }).promise;
      // The cleanup may have emptied the view during the drawing; a page added now would stand
      // among those of the next document.
      if (signal.aborted) return;
      place.append(canvas);
      if (number === 1) onFirstPage();
    }
  } finally {
    await pdf.loadingTask.destroy();
  }
}

export function PdfView({ uri, onLoad, onFail, style }: PdfViewProps) {
  const view = useRef<View>(null);
  // As effect events these call the newest callbacks without being dependencies, so a new function
  // from the parent does not load the document again.
  const reportLoaded = useEffectEvent(() => onLoad?.());
  const reportFailed = useEffectEvent(() => onFail?.());

  useEffect(() => {
    const place = view.current as unknown as HTMLElement;
    const leaving = new AbortController();
    drawPdf(uri, place, leaving.signal, () => reportLoaded()).catch(() => {
      if (!leaving.signal.aborted) reportFailed();
    });
    return () => {
      leaving.abort();
      place.replaceChildren();
    };
  }, [uri]);

  return <View ref={view} style={[styles.view, style]} />;
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: '#ffffff', overflow: 'scroll' },
});
