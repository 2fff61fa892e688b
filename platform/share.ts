/** The system's share sheet. */
import { Platform, Share } from 'react-native';
import ShareLibrary from 'react-native-share';

export type ShareOutcome = 'shared' | 'dismissed';

export interface ShareContent {
  title: string;
  message: string;
}

/** The buttons of the sheet that stands in where a browser has none. */
export interface ShareButtons {
  copy: string;
  dismiss: string;
}

/**
 * Android tells of every sheet that it was shared from. On iOS React Native gives no answer when the user backs out of the
 * app that was chosen, hence the library. Rejects when there is no sheet.
 */
export async function openShareSheet({ title, message }: ShareContent, _buttons: ShareButtons): Promise<ShareOutcome> {
  if (Platform.OS === 'android') {
    await Share.share({ title, message }, { dialogTitle: title });
    return 'shared';
  }
  const { success } = await ShareLibrary.open({ title, message, subject: title, failOnCancel: false });
  return success ? 'shared' : 'dismissed';
}
