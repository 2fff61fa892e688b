/*
 * Hands the document's file to the platform's share function, together with a subject and the
 * user's own email address. The press runs through `send`, and the profile is fetched anew for
 * each share.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { getProfile } from '#/api/clients/user';
import { textOf } from '#/core/serverValues';
import { dayjs } from '#/core/time';
import type { PrintedPage } from '#/platform/printedPage';
import { shareFile } from '#/platform/shareFile';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';

interface DocumentShareButtonProps {
  /** Without one a press does nothing. */
  file: PrintedPage | undefined;
  /** The name of the document's kind. */
  title: string;
}

/**
 * The profile comes first, so if that request fails nothing is shared.
 */
async function shareDocument({ filePath, ending, mimeType }: PrintedPage, title: string): Promise<void> {
  const email = textOf((await getProfile()).profileVO?.email);
  // One value serves both texts, so they cannot differ around midnight. The file name holds only
  // the day and the ending, so two documents shared on one day get the same name.
  const today = dayjs().format('YYYY-MM-DD');
  const subject = `${title} ${today}`;
  await shareFile({ uri: filePath, fileName: `${today}.${ending}`, mimeType, title: subject, subject, email });
}

/** For the right end of a header. */
export function DocumentShareButton({ file, title }: DocumentShareButtonProps) {
  // The check for a file stands before `send`, so a press without one starts nothing.
  const { send } = useSending();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="공유"
      onPress={() => file && void send(() => shareDocument(file, title))}
      style={styles.button}
    >
      <Image source={ImageAssets.documentShare} style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
