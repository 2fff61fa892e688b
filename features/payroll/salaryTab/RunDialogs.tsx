/*
 * Sets up the five dialogs of the tab from one props object, which brings a visibility flag and
 * the handlers for each. Two of them lead to a new run, first the pay type and then the month; the
 * others ask before autoplay, deletion and forced completion. Nothing is decided here: a press
 * goes to a handler from the props, and the next set of flags shows the result.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { MonthTiles, PayTypeTiles } from './newRunTiles';
import { RunDialog } from './RunDialog';
import type { RunDialogsProps } from './useRunChanges';

export function RunDialogs(dialogs: RunDialogsProps) {
  // The month tiles take their date from monthsAsOf instead of reading the clock, so a redraw
  // after midnight does not by itself rename them. Titles with line breaks are written in braces,
  // because a plain JSX attribute string would keep \n as two characters.
  return (
    <>
      <RunDialog
        isVisible={dialogs.isShowCreateModal}
        title="급여 형태를 선택해주세요."
        confirmText="다음"
        onConfirm={dialogs.onPressAddSalaryConfirm}
        onClose={dialogs.onPressHideAddSalary}
        onModalHide={dialogs.onCreateModalHide}
      >
        <PayTypeTiles chosen={dialogs.createIndex} onChoose={dialogs.onPressAddSalaryType} />
      </RunDialog>
      <RunDialog
        isVisible={dialogs.isShowCreateBelongModal}
        title="급여 귀속월을 선택해주세요."
        confirmText="생성하기"
        onConfirm={dialogs.onPressFinalCreateStore}
        onClose={dialogs.onPressHideBelongPopup}
      >
        <MonthTiles asOf={dialogs.monthsAsOf} chosen={dialogs.belongIndex} onChoose={dialogs.onPressBelongIndex} />
      </RunDialog>
      <RunDialog
        isVisible={dialogs.isShowPlayModal}
        title="Play with Vontrel ?"
        confirmText="자동재생 ON"
        declineText="다음에 할게요"
        onConfirm={dialogs.onPressReallyAutoPlay}
        onClose={dialogs.onPressHidePlayModal}
      >
        <Text style={styles.text}>{'이제 켜두기만 하세요!\n단계별 확인없이,\n자동으로 업무가 처리됩니다.'}</Text>
        <Image source={ImageAssets.autoPlayImage} style={styles.picture} />
      </RunDialog>
      <RunDialog
        isVisible={dialogs.isShowDeleteModal}
        title={'해당 프로젝트의 데이터가\n완전히 삭제됩니다.\n진행하시겠어요?'}
        confirmText="네"
        declineText="아니오"
        onConfirm={dialogs.onPressReallyDeleteProject}
        onClose={dialogs.onPressHideDeleteModal}
      />
      <RunDialog
        isVisible={dialogs.isShowCompleteModal}
        title={'해당 프로젝트가\n강제로 완료처리됩니다.\n해당 프로젝트는 더이상\n 진행되지 않습니다.\n진행하시겠어요?'}
        confirmText="네"
        declineText="아니오"
        onConfirm={dialogs.onPressReallyCompleteProject}
        onClose={dialogs.onPressHideCompleteModal}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...Typography.body1, textAlign: 'center', color: Palette.gray6 },
  picture: { alignSelf: 'center' },
});
