import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { fontFamily, Palette } from '#/ui/theme';

interface UtteranceRowProps {
  text: string;
  isStaff: boolean;
  /** Once the voices are labelled. Until then one of them is chosen, and nothing can be corrected. */
  speakerName?: string;
  isSelected: boolean;
  onSelect: () => void;
  onEdit: () => void;
}

/** A bubble at its speaker's side. A name that has no room beside it goes below. */
export function UtteranceRow({ text, isStaff, speakerName, isSelected, onSelect, onEdit }: UtteranceRowProps) {
  const side = isStaff && styles.fromRight;
  return (
    <View style={[styles.row, side]}>
      <View style={[styles.said, side]}>
        <View style={[styles.bubble, isStaff && styles.staffBubble]}>
          <Text style={styles.text}>{text}</Text>
        </View>
        {speakerName !== undefined && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${strings.modifyConversation}: ${text}`}
            hitSlop={10}
            onPress={onEdit}
          >
            <Image source={ImageAssets.transcriptEdit} style={styles.icon} />
          </TouchableOpacity>
        )}
      </View>
      {speakerName === undefined ? (
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel={text || strings.selectSpeakerAnswerText}
          aria-checked={isSelected}
          hitSlop={10}
          onPress={onSelect}
        >
          <Image source={isSelected ? ImageAssets.icCheckCircle : ImageAssets.icUnCheckCircle} style={styles.icon} />
        </TouchableOpacity>
      ) : (
        <Text style={styles.name}>{speakerName}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 15, marginHorizontal: 15 },
  fromRight: { flexDirection: 'row-reverse' },
  said: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bubble: {
    minWidth: 200,
    maxWidth: DEVICE_SCREEN.PORTRAIT.width - 85,
    padding: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(177, 182, 178, 0.19)',
  },
  staffBubble: { backgroundColor: 'rgba(37, 211, 102, 0.19)' },
  text: { fontFamily, fontSize: 14, lineHeight: 20, color: Palette.black },
  icon: { width: 24, height: 24 },
  name: { flexShrink: 1, fontFamily, fontSize: 13, color: '#9b9b9b' },
});
