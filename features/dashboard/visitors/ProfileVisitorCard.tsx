/*
 * Draws the card about visits to the public page: a header with a menu, the counts, the chart, and
 * two rows leading to new applicants and to the profile editor. visitorFigures turns the history,
 * the profile and the number of requests into one object, and the parts below the header are drawn
 * from it. The card's own state is whether the menu is open. The menu entry and both rows close it
 * before they do their work.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ProfileVisitHistory } from '#/api/clients/posts';
import type { StoreProfileDetail } from '#/api/clients/profile';
import { useOwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';
import { Palette, Typography } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import { openProfileEditor, previewOnWeb } from './profileScenes';
import { VisitChart } from './VisitChart';
import { VisitCounts } from './VisitCounts';
import { visitorFigures } from './visitorFigures';
import { CompletionRow, NewApplicantsRow } from './visitorRows';

/**
 * The first three props may be left out, and the history and the profile may also be null. They go
 * to visitorFigures as they are, which therefore has to cope with the gaps.
 */
interface ProfileVisitorCardProps {
  storeWebPageVisitHistory?: ProfileVisitHistory | null;
  profileDetail?: StoreProfileDetail | null;
  joinRequestCount?: number;
  modifyProfileDetail: () => void;
}

/**
 * Used twice: as the heading, and in the spoken label of the menu button, which tells what the
 * button belongs to.
 */
const title = '사업장 프로필 웹페이지 방문자 수';

/** How many have looked at the workplace's public page, and what would bring more. */
export function ProfileVisitorCard(props: ProfileVisitorCardProps) {
  const { storeWebPageVisitHistory, profileDetail, joinRequestCount, modifyProfileDetail } = props;
  const figures = visitorFigures(storeWebPageVisitHistory, profileDetail, joinRequestCount);
  const scene = useOwnScene();
  const { send } = useSending();
  const [isContextVisible, setContextVisible] = useState(false);

  // Sets false instead of toggling, so it can be called from every other handler whether or not
  // the menu is open.
  const onModalHide = () => setContextVisible(false);
  const onPressMoreButton = () => setContextVisible(!isContextVisible);
  const onPressPreviewContextButton = () => {
    onModalHide();
    // The menu entry is there even without a profile; pressing it then only closes the menu.
    if (profileDetail) previewOnWeb(profileDetail);
  };
  const onPressNewJobApplicants = () => {
    onModalHide();
    openScene('notifyJoiningStaffOnGoing');
  };
  const onPressAddProfileInfoSettings = () => {
    onModalHide();
    // The editor is not handed the profileDetail of this card, which may be out of date by the
    // time of the press. The promise is dropped with void, because a press handler has nobody to
    // wait for it.
    void send(() => openProfileEditor(scene, modifyProfileDetail));
  };

  return (
    // Closes the menu. Screen readers and the keyboard use the menu's own button for that.
    <Pressable accessible={false} tabIndex={-1} onPress={onModalHide} style={[cardStyles.box, styles.card]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={[cardStyles.title, styles.title]}>
          {title}
          {figures.isSample && <Text style={cardStyles.line}> (예시)</Text>}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${title} ${strings.viewMore}`}
          aria-expanded={isContextVisible}
          onPress={onPressMoreButton}
          style={styles.more}
        >
          <Image source={ImageAssets.iconsIcMore} tintColor={Palette.blueGrey} />
        </TouchableOpacity>
      </View>
      {isContextVisible && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.9}
          onPress={onPressPreviewContextButton}
          style={styles.menu}
        >
          <Image source={ImageAssets.icOpenInBrowser} />
          <Text style={styles.menuText}>웹에서 미리보기</Text>
        </TouchableOpacity>
      )}
      <VisitCounts {...figures} />
      <VisitChart data={figures.data} isShowPoint={figures.isShowPoint} />
      <NewApplicantsRow count={figures.newJobApplicantCount} onPress={onPressNewJobApplicants} />
      <CompletionRow percent={figures.profileSetupCompletionPercent} onPress={onPressAddProfileInfoSettings} />
    </Pressable>
  );
}

/**
 * The menu is positioned absolutely, 46 from the top and with a zIndex of 1, so it lies over the
 * counts and the chart instead of pushing them down. The cursor is set to auto because on the web
 * the whole card, being a Pressable, would otherwise show the pointer of a button.
 */
const styles = StyleSheet.create({
  card: { cursor: 'auto' },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 6, paddingLeft: 16 },
  title: { flex: 1 },
  more: { padding: 10 },
  menu: {
    position: 'absolute',
    top: 46,
    right: 12,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Palette.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  menuText: { ...Typography.body2, color: Palette.dark },
});
