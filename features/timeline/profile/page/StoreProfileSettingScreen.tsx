/*
 * Shows the owner's preview of the page as one scrolling list, with the guide and profile as its
 * header, the notices as its rows, and a footer that depends on their number. useProfilePage
 * supplies the data and actions, and this component only decides what to draw. The profile and the
 * notices can fail separately: notices that are undefined are unknown and get a retry, while an
 * empty list means there are none.
 */
import { FlatList, Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { EmptyList } from '#/ui/layout/EmptyList';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { PostCard, PostGap } from '../../posts/PostCard';
import { PostMoreMenu } from '../../posts/PostMoreMenu';
import { ProfileHeading, ProfilePreview } from '../preview/ProfilePreview';
import { profileImageOf, profileTitle, thumbnailsOf } from '../preview/profileView';
import { ProfilePicture, Thumbnails } from './pagePictures';
import { ProfileGuide } from './ProfileGuide';
import { useProfilePage } from './useProfilePage';

/**
 * Merges this scene's props into the shared interface, so the scene's name and its parameters are
 * typed together.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    storeProfileSetting: {
      /** Has the home read the profile again; the editor calls it. */
      modifyProfileDetail: () => void;
    };
  }
}

/** With so many notices the timeline may hold more. */
const fullPage = 5;

/** A preview of the workplace's public page, with its notices. */
export function StoreProfileSettingScreen({ modifyProfileDetail }: SceneProps['storeProfileSetting']) {
  // The callback is only passed through; the hook hands it to the editor when that opens.
  const { load, view, images, notices, cardActions, menu, isBusy, openTimeline, edit } =
    useProfilePage(modifyProfileDetail);
  // Used in two places, for a failed load and for a profile that came without its notices. Either
  // way the retry repeats the whole load.
  const retry = <LoadFailed onRetry={load.reload} />;
  // Passed to the list as an element, not as a component made during rendering, which would be a
  // new type each time and would remount the whole preview. The hint for a missing id waits for
  // the load, so it does not flash up for a profile that has one.
  const aboveNotices = (
    <>
      <ProfileGuide />
      {load.hasFailed && retry}
      <ProfilePreview
        view={view}
        noIdText={load.value && '(필수)설정필요'}
        picture={<ProfilePicture address={profileImageOf(images)} />}
        thumbnails={<Thumbnails thumbnails={thumbnailsOf(images)} />}
      />
      <ProfileHeading text="사업장 소식" />
      {load.isLoaded && !notices && retry}
    </>
  );
  return (
    <Screen header={<CloseTitleHeader title={profileTitle} />} isBusy={isBusy}>
      <FlatList
        data={notices}
        keyExtractor={({ postId }) => String(postId)}
        renderItem={({ item }) => <PostCard post={item} actions={cardActions} />}
        ItemSeparatorComponent={PostGap}
        ListHeaderComponent={aboveNotices}
        ListFooterComponent={<BelowNotices count={notices?.length} openTimeline={openTimeline} />}
      />
      <BottomButton text="수정하기" onPress={edit} />
      <PostMoreMenu {...menu} />
    </Screen>
  );
}

/**
 * With 0 notices it says that there are none, and with 5 it offers the timeline. With 3, or while
 * the number is unknown, it leaves only a gap, so a failed read is not mistaken for an empty page.
 */
function BelowNotices({ count, openTimeline }: { count?: number; openTimeline: () => void }) {
  if (count === 0) return <EmptyList text="사업장 소식이 없습니다." />;
  if (count === undefined || count < fullPage) return <View style={styles.gap} />;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={openTimeline} style={styles.more}>
      <Text style={styles.moreText}>사업장 소식 더보기</Text>
      <Image source={ImageAssets.iconArrowRight} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  gap: { height: 40 },
  more: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    margin: 18,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 8,
  },
  moreText: { ...Typography.body2, color: Palette.dark },
});
