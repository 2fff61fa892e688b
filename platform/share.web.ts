/** The browser's share sheet; where there is none, or it refuses, the text is shown with a button that copies it. */
import { setStringAsync } from 'expo-clipboard';
import { showAlert } from './alert';
import type { ShareButtons, ShareContent, ShareOutcome } from './share';

export type { ShareButtons, ShareContent, ShareOutcome };

/**
 * The promise settles only through a button: dismissing resolves at once, copying resolves after
 * the clipboard has taken the message, and a clipboard failure rejects.
 */
function offerCopy({ title, message }: ShareContent, buttons: ShareButtons): Promise<ShareOutcome> {
  return new Promise((resolve, reject) => {
    const copy = () => void setStringAsync(message).then(() => resolve('shared'), reject);
    showAlert(title, message, [
      { text: buttons.dismiss, onPress: () => resolve('dismissed') },
      { text: buttons.copy, onPress: copy },
    ]);
  });
}

export async function openShareSheet(content: ShareContent, buttons: ShareButtons): Promise<ShareOutcome> {
  // Browsers may leave `share` undefined, for instance on pages served over plain HTTP.
  if (typeof navigator.share !== 'function') return offerCopy(content, buttons);
  try {
    await navigator.share({ title: content.title, text: content.message });
    return 'shared';
  } catch (error) {
    // AbortError means that the user closed the sheet, so no second dialog follows. Other
    // failures, such as NotAllowedError, lead to the copy dialog.
    return error instanceof DOMException && error.name === 'AbortError' ? 'dismissed' : offerCopy(content, buttons);
  }
}
