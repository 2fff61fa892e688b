/** The system's share sheet. */
import { Platform, Share } from 'react-native';
import ShareLibrary from 'react-native-share';

export type ShareOutcome = 'shared' | 'dismissed';

export interface ShareContent {
  title: string;
  message: string;
}

/** The buttons of the app's own sheet, for browsers that have none. */
export interface ShareButtons {
  copy: string;
  dismiss: string;
}

/**
 * Android does not tell whether the user has shared anything, so there every sheet counts as shared from. On iOS React
 * Native never answers when the user cancels in the app that was chosen, so another library opens the sheet. Rejects
 * when there is no sheet.
 */
export async function openShareSheet({ title, message }: ShareContent, _buttons: ShareButtons): Promise<ShareOutcome> {
  if (Platform.OS === 'android') {
    await Share.share({ title, message }, { dialogTitle: title });
    return 'shared';
  }
  const { success } = await ShareLibrary.open({ title, message, subject: title, failOnCancel: false });
  return success ? 'shared' : 'dismissed';
}
