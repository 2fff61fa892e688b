import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette } from '#/ui/theme';
import type { SalesHistoryItem } from '../../historyItem';
import { AuthorRow, Bubble, BubbleText, FramedLine } from './bubbles';
import { CallRecordItem } from './CallRecordItem';
import type { HistoryActions } from './historyActions';

interface LeadHistoryRowProps extends HistoryActions {
  commentItem?: SalesHistoryItem | null;
}

/** One entry of a lead's history, drawn by its type. */
export const LeadHistoryRow = memo(function LeadHistoryRow({
  commentItem: entry,
  onPressHistory,
  onPressFileHistory,
  ...recordActions
}: LeadHistoryRowProps) {
  if (!entry) return null;
  const press = () => onPressHistory(entry);
  switch (entry.type) {
    case 'EMAIL':
    case 'SMS':
      return <MessageBubble entry={entry} onPress={press} onPressFileHistory={onPressFileHistory} />;
    case 'TEL':
      return entry.record ? (
        <CallRecordItem recordItem={entry} {...recordActions} />
      ) : (
        <CallBubble entry={entry} onPress={press} />
      );
    case 'MEMO':
    case 'INQUIRY':
      return (
        <Bubble entry={entry} onPress={press}>
          <BubbleText text={entry.body} />
        </Bubble>
      );
    default:
      return <AuthorRow entry={entry} />;
  }
});

interface EntryProps {
  entry: SalesHistoryItem;
  onPress: () => void;
}

function MessageBubble({
  entry,
  onPress,
  onPressFileHistory,
}: EntryProps & Pick<HistoryActions, 'onPressFileHistory'>) {
  const isMail = entry.type === 'EMAIL';
  return (
    <Bubble entry={entry}>
      <View style={styles.boxes}>
        <FramedLine
          icon={ImageAssets.blueMail}
          text={textOf(isMail ? entry.subject : entry.body)}
          kind={isMail ? strings.email : 'SMS'}
          color={Palette.deepSkyBlue}
          onPress={onPress}
        />
        {entry.attachFiles
          .filter(({ attachFileType }) => attachFileType === 'FILE')
          .map((file) => (
            <FramedLine
              key={file.attachFileId}
              icon={ImageAssets.icFileDownload}
              text={textOf(file.fileName)}
              kind={strings.file}
              color={Palette.deepSkyBlue}
              onPress={() => onPressFileHistory(file, entry.historyId, entry.storeId)}
            />
          ))}
      </View>
    </Bubble>
  );
}

function CallBubble({ entry, onPress }: EntryProps) {
  return (
    <Bubble entry={entry} onPress={onPress}>
      <View style={styles.call}>
        {entry.missedCall && <Image source={ImageAssets.icCallMissed} style={styles.missed} />}
        <BubbleText text={entry.missedCall ? `${strings.missedCall}, ${entry.logInfo}` : entry.logInfo} />
      </View>
    </Bubble>
  );
}

const styles = StyleSheet.create({
  boxes: { gap: 20 },
  call: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  missed: { width: 24, height: 24 },
});
