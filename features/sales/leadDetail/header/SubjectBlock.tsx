import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { fontFamily, Palette } from '#/ui/theme';
import type { SalesLeadRecord } from '../../service/records';
import { NewTagModal } from './NewTagModal';
import { useLeadTags } from './useLeadTags';

interface SubjectBlockProps {
  leadItem: SalesLeadRecord;
  onLeadRefresh: () => Promise<void>;
}

/** The lead's name, and its tags with the means to change them. */
export function SubjectBlock({ leadItem, onLeadRefresh }: SubjectBlockProps) {
  const { tags, busy, addTag, removeTag } = useLeadTags(leadItem, onLeadRefresh);
  const [newTagModalVisible, setNewTagModalVisible] = useState(false);
  const { spam } = leadItem;
  return (
    <View>
      <View style={styles.subjectLine}>
        <Text style={styles.subject}>{textOf(leadItem.contact?.name) || textOf(leadItem.subject)}</Text>
        <Image
          accessibilityLabel={spam ? strings.spam : strings.relief}
          source={spam ? ImageAssets.spam : ImageAssets.icVerifiedUser}
          style={styles.verdict}
        />
      </View>
      <View style={styles.tags}>
        {tags.map(({ tagId, tagName }) => (
          <View key={tagId} style={styles.tag}>
            <Text numberOfLines={1} style={styles.tagName}>
              {textOf(tagName)}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`${textOf(tagName)} ${strings.delete}`}
              hitSlop={3}
              onPress={() => removeTag(tagId)}
              style={styles.remove}
            >
              <Image source={ImageAssets.btn_navi_closed} style={styles.cross} />
            </TouchableOpacity>
          </View>
        ))}
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={3}
          onPress={() => setNewTagModalVisible(true)}
          style={styles.add}
        >
          <Text style={styles.addText}>+ 태그추가</Text>
        </TouchableOpacity>
      </View>
      <LoadingOverlay visible={busy} />
      <NewTagModal
        isModalVisible={newTagModalVisible}
        onPressClose={() => setNewTagModalVisible(false)}
        onAddTag={addTag}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  subjectLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  subject: { flexShrink: 1, fontFamily, fontSize: 18, fontWeight: 'bold', color: Palette.black },
  verdict: { width: 25, height: 25 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 12 },
  tag: {
    maxWidth: '100%',
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    backgroundColor: Palette.deepSkyBlue,
  },
  tagName: { flexShrink: 1, fontFamily, fontSize: 12, color: Palette.white },
  remove: { width: 24, height: 20, alignItems: 'center', justifyContent: 'center' },
  // The picture is mostly margin: its cross comes out at 12 points.
  cross: { width: 26, height: 26, tintColor: Palette.white },
  add: {
    width: 85,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
  },
  addText: { fontFamily, fontSize: 12, color: Palette.deepSkyBlue },
});
