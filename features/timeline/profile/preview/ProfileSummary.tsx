/*
 * Lays out the head of a workplace's page from a ready-made view and a picture element that the
 * caller supplies. Texts, the view count and the tags come already formatted from profileViewOf,
 * so nothing is computed here beyond the choice of styles. A press on the share button passes the
 * view's public address to the share sheet. No state is kept, so a new view simply redraws it.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ignoreFailure } from '#/core/failures';
import { strings } from '#/core/texts/strings';
import { openShareSheet } from '#/platform/share';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';
import { IconButton } from '#/ui/buttons/IconButton';
import type { ProfileView } from './profileView';

/**
 * The address is undefined until profileViewOf has been given a profile, and a press before then
 * does nothing.
 */
function share(publicAddress: string | undefined): void {
  if (!publicAddress) return;
  const content = { title: '사업장 프로필', message: ` ${publicAddress}` };
  // The press handler does not wait for the sheet, so a rejected promise is handed to
  // ignoreFailure here instead of going unhandled.
  openShareSheet(content, { copy: spokenName('copy'), dismiss: strings.close }).catch(ignoreFailure);
}

/** The top of the public page: picture, name and what the workplace offers its staff. */
export function ProfileSummary({ view, picture }: { view: ProfileView; picture: ReactNode }) {
  // The tag row stands beside the padded block, not inside it, so it can scroll across the full
  // width. Tags are keyed by title, which therefore has to be unique among them.
  return (
    <>
      <View style={styles.block}>
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {view.name}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            {view.addressLine}
          </Text>
          <View style={styles.views}>
            <Image source={ImageAssets.icRemoveRedEye} tintColor={Palette.battleshipGrey} style={styles.eye} />
            <Text style={styles.note}>{view.views}</Text>
          </View>
          <View style={styles.actions}>
            <View style={styles.pill}>
              <Text style={styles.apply}>입사지원</Text>
            </View>
            <IconButton
              icon={ImageAssets.icShare}
              name="사업장 프로필 공유"
              onPress={() => share(view.publicAddress)}
            />
          </View>
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
        {view.tags.map(({ title, isChecked }) => (
          <View key={title} style={[styles.tag, isChecked && styles.tagOn]}>
            <Text style={[styles.tagText, isChecked && styles.tagTextOn]}>{title}</Text>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The "On" styles come second in their arrays and replace just the colour; for an unchecked tag
 * the array holds false, which React Native skips.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 16, padding: 18, paddingRight: 8 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { ...Typography.subtitle1, color: Palette.dark },
  note: { ...Typography.body2, color: Palette.battleshipGrey },
  views: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  eye: { width: 16, height: 16 },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pill: { paddingHorizontal: 18, paddingVertical: 6, borderRadius: 16, backgroundColor: Palette.deepSkyBlue },
  apply: { ...Typography.subtitle3, color: Palette.white },
  tags: { gap: 6, paddingHorizontal: 18 },
  tag: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 4, backgroundColor: '#f3f3f3' },
  tagOn: { backgroundColor: '#e7fbef' },
  tagText: { ...Typography.subtitle4, color: '#cecece' },
  tagTextOn: { color: Palette.seaweed },
});
