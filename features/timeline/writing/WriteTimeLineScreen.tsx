/*
 * Lays out the scene in which a post is written or changed, and keeps no state itself. The draft
 * and the actions come from usePostWriting; typed text goes back through changeTitle and
 * changeContent, and the inputs show what the draft then holds. The post button is handed to the
 * header and the photo bar to the footer of the form. The scene's parameters are added here to the
 * shared SceneProps type, from which both the screen and its hook take them.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import type { ModifyItems } from '#/domain/posts/listChange';
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import { GrowingTextInput } from '#/ui/inputs/GrowingTextInput';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';
import { LinkCard } from '../posts/LinkCard';
import { AttachPhotoBar } from './AttachPhotoBar';
import { usePostWriting } from './usePostWriting';
import { WriterRow } from './WriterRow';

/**
 * Merged into the interface of the core module, so the scene list there need not name this
 * feature.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * selectedItem and selectedImage can come together: draftOf takes the first image of the post
     * and falls back to selectedImage only when there is none.
     */
    writeTimeLine: {
      myProfileData: MyProfileData;
      modifyItems?: ModifyItems;
      /** The post to change; without it a new one is written. */
      selectedItem?: TimeLinePost;
      /** A public post, which needs a title and a photo. */
      isHirePost?: boolean;
      /** The data address of a photo that was picked first. */
      selectedImage?: string;
      roleId?: number;
      /** The posts of the list below, for a new one. */
      shownIds?: readonly number[];
    };
  }
}

/**
 * Shown for isHirePost alone, whereas the title field goes by isHiring, which also holds for a
 * post that already has a title.
 */
const hiringHint = '사업장의 일상을 공유해주세요. \n사업장 프로필 화면과 검색엔진에 노출됩니다.';

/** Writes a post, or changes one. */
export function WriteTimeLineScreen(properties: SceneProps['writeTimeLine']) {
  const writing = usePostWriting(properties);
  const { draft, isHiring, canPost, linkCard } = writing;
  // canPost looks at the photo and the text, not at the title. A hiring post without a title can
  // therefore be pressed, and post() answers with the complaint. The disabled colour stands last
  // in the style list because later styles win.
  const postButton = (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!canPost}
      onPress={() => void writing.post()}
      style={styles.post}
    >
      <Text style={[styles.postText, !canPost && styles.disabled]}>게시</Text>
    </TouchableOpacity>
  );
  // A photo takes the place of the link card on the screen only. The preview stays in the draft,
  // and postBodyOf sends its address along with the photo.
  return (
    <FormScreen
      header={<CloseTitleHeader title="글쓰기" rightItem={postButton} />}
      footer={<AttachPhotoBar onPress={writing.attachPhoto} />}
      isBusy={writing.loading}
      contentStyle={styles.form}
    >
      <WriterRow
        writer={properties.myProfileData}
        isHiring={isHiring}
        readLabel={writing.readLabel}
        onChooseReaders={writing.chooseReaders}
      />
      {isHiring && (
        <GrowingTextInput
          autoCorrect={false}
          placeholder="제목(필수)"
          value={draft.title}
          onChangeText={writing.changeTitle}
          style={styles.title}
        />
      )}
      <GrowingTextInput
        autoCorrect={false}
        placeholder={properties.isHirePost ? hiringHint : '글을 작성해 주세요.'}
        value={draft.content}
        onChangeText={writing.changeContent}
        style={styles.content}
      />
      {draft.photo ? (
        <Image source={{ uri: draft.photo }} accessibilityLabel={spokenName('picture')} style={styles.photo} />
      ) : (
        linkCard && <LinkCard {...linkCard} />
      )}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  post: { minWidth: 50, height: 50, justifyContent: 'center', paddingRight: 18 },
  postText: { ...Typography.subtitle2, color: Palette.deepSkyBlue },
  disabled: { color: '#90949c' },
  form: { gap: 14, padding: 18 },
  title: {
    ...Typography.subtitle1,
    paddingHorizontal: 0,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
    color: Palette.dark,
  },
  content: { ...Typography.body1, minHeight: 120, padding: 0, color: Palette.dark },
  photo: { height: 400, backgroundColor: Palette.paleGreyFour },
});
