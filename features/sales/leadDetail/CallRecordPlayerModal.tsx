/*
 * Shows the player for one history entry in a modal that its parent opens and closes through
 * isVisible. The close button and a press outside both just call onPressCancel. The player is
 * reset once isVisible has turned false, not in the press itself, so a parent that ignores the
 * press keeps the sound running.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ignoreFailure } from '#/core/failures';
import { textOf } from '#/core/serverValues';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { BaseModal } from '#/ui/modals/BaseModal';
import type { SalesHistoryItem } from '../historyItem';
import { CallRecordPlayer } from '../recordings/CallRecordPlayer';
import { resetTrackPlayer } from '../recordings/VoiceRecordService';

interface CallRecordPlayerModalProps {
  historyItem?: SalesHistoryItem;
  isVisible: boolean;
  onPressCancel: () => void;
}

/** Plays a recording in a card at the bottom. The sound ends with the press that closes it. */
export function CallRecordPlayerModal({ historyItem, isVisible, onPressCancel }: CallRecordPlayerModalProps) {
  const { bottom } = useSafeAreaInsets();
  // Has to stand above the early return, since hooks must run in the same order at each render. It
  // also runs on the first mount, so a modal that starts hidden resets the player too.
  useEffect(() => {
    if (!isVisible) resetTrackPlayer().catch(ignoreFailure);
  }, [isVisible]);

  if (!historyItem) return null;
  // The key ties the player to its entry: another historyId mounts a new player instead of handing
  // the old one's state on.
  return (
    <BaseModal
      isVisible={isVisible}
      onPressOutside={onPressCancel}
      accessibilityLabel={textOf(historyItem.record?.fileName)}
      style={[styles.frame, { marginBottom: bottom }]}
      boxStyle={styles.card}
    >
      <CloseTitleHeader backAction={onPressCancel} />
      <View style={styles.player}>
        {/* Another download may end while this one plays. */}
        <CallRecordPlayer key={historyItem.historyId} historyItem={historyItem} />
      </View>
    </BaseModal>
  );
}

/**
 * flex-end puts the card at the bottom, and the inset added as marginBottom keeps it clear of the
 * system's area there.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', padding: 0 },
  card: { margin: 10, borderRadius: 20 },
  player: { padding: 20 },
});
