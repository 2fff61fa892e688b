/** The browser's share sheet; where it has none for files, the file goes to the downloads. */
import { saveInBrowser } from './saveInBrowser';
import { playedPhone } from './browserHost';
import { plainFileName } from './outgoingFile';
import type { ShareOutcome } from './share';
import type { SharedFile } from './shareFile';

declare module './browserHost' {
  interface PlayedPhone {
    /** Every file that the app has offered, oldest first. */
    sharedFiles: SharedFile[];
  }
}

export async function shareFile(shared: SharedFile): Promise<ShareOutcome> {
  const content = await (await fetch(shared.uri)).blob();
  const file = new File([content], plainFileName(shared.fileName), { type: content.type || shared.mimeType });
  playedPhone()?.sharedFiles.push(shared);
  try {
    if (navigator.canShare?.({ files: [file] })) {
      await navigator.share({ files: [file], title: shared.title });
      return 'shared';
    }
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
  }
  saveInBrowser(file, file.name);
  return 'shared';
}
