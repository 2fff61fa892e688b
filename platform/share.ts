/** The system's share sheet. */
import { Share } from 'react-native';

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

/** Android tells of every sheet that it was shared from. Rejects when there is no sheet. */
export async function openShareSheet({ title, message }: ShareContent, _buttons: ShareButtons): Promise<ShareOutcome> {
  const { action } = await Share.share({ title, message }, { subject: title, dialogTitle: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
