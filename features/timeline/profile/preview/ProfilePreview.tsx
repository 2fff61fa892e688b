/*
 * Lays out the public page from a prepared view: summary, introduction, thumbnails, facts and map.
 * The caller passes the profile picture and the thumbnails as finished elements, which is how the
 * read-only page and the image editor share this layout while their pictures act differently. The
 * frames for those pictures are exported from here, so that both callers keep the same sizes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openURL } from '#/core/openUrl';
import { copyText } from '#/platform/clipboard';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';
import { IconButton } from '#/ui/buttons/IconButton';
import { ProfileMap } from './ProfileMap';
import { ProfileSummary } from './ProfileSummary';
import { homepageAddress, type ProfileView } from './profileView';

interface ProfilePreviewProps {
  view: ProfileView;
  /**
   * Handed on to the summary, which places it.
   */
  picture: ReactNode;
  /**
   * Placed without a wrapper, so it has to bring its own side padding, as the strip frame does.
   */
  thumbnails: ReactNode;
  /** Stands in place of a profile id that was never chosen. */
  noIdText?: string;
}

/** The public page as job seekers see it. Whoever shows it decides what its pictures do. */
export function ProfilePreview({ view, picture, thumbnails, noIdText = '' }: ProfilePreviewProps) {
  const { homepage, profileId } = view;
  // Missing texts are replaced with || and not ??, so an empty string gets its hint too. The
  // buttons work on the values themselves: copying takes profileId and never the hint, and the
  // homepage button does nothing while there is no homepage.
  return (
    <View>
      <ProfileSummary view={view} picture={picture} />
      <ProfileHeading text="사업장 소개" />
      <Text style={styles.introduction}>{view.introduction || '정보입력 필요(최대 2000자)'}</Text>
      {thumbnails}
      <ProfileHeading text="사업장 정보" />
      <Fact label="소재지" value={view.addressLine} />
      <Fact label="사업장 관리자" value={view.ownerName} />
      <Fact label="사업장 프로필 ID" value={profileId || noIdText}>
        <IconButton
          icon={ImageAssets.icContentCopy}
          size={18}
          name={spokenName('copy')}
          onPress={() => copyText(profileId)}
        />
      </Fact>
      <Fact label="홈페이지" value={homepage || '홈페이지 주소 입력해주세요.'}>
        <IconButton
          icon={ImageAssets.icOpenInNew}
          size={18}
          name="홈페이지 열기"
          onPress={() => homepage && openURL(homepageAddress(homepage))}
        />
      </Fact>
      <View style={styles.map}>
        <ProfileMap point={view.point} />
      </View>
    </View>
  );
}

/**
 * Exported so that the page can head its notices in the same style as the sections here.
 */
export function ProfileHeading({ text }: { text: string }) {
  return (
    <Text accessibilityRole="header" style={styles.heading}>
      {text}
    </Text>
  );
}

/**
 * The label keeps its width, and the value takes the rest on a single line, so a long address is
 * cut off instead of making the row grow. The button's wrapper is drawn only if there is a button,
 * so its negative margins do not shift the other rows.
 */
function Fact({ label, value, children }: { label: string; value: string; children?: ReactNode }) {
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      {children && <View style={styles.factButton}>{children}</View>}
    </View>
  );
}

/** The frames of the page's pictures, whatever stands in them. */
export const pictureFrames = StyleSheet.create({
  profile: { width: 118, height: 118, borderRadius: 29, backgroundColor: Palette.paleGreyFour },
  strip: { gap: 10, paddingHorizontal: 18 },
  thumbnail: { width: 220, height: 334, borderRadius: 10, backgroundColor: Palette.paleGreyFour },
});

/**
 * Text, facts and map share a side margin of 18, the same as the strip's padding, so their edges
 * line up. A fact's button reaches 12 into that margin and ends 6 from the edge.
 */
const styles = StyleSheet.create({
  heading: { ...Typography.subtitle1, marginHorizontal: 18, marginTop: 28, marginBottom: 8, color: Palette.dark },
  introduction: { ...Typography.body2, marginHorizontal: 18, marginBottom: 18, color: Palette.gray6 },
  fact: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 18,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
  },
  label: { ...Typography.body2, marginRight: 12, color: Palette.battleshipGrey },
  value: { ...Typography.body2, flex: 1, textAlign: 'right', color: Palette.dark },
  factButton: { marginLeft: -4, marginRight: -12 },
  map: { margin: 18 },
});
