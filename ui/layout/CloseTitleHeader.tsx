/*
 * Lays out a row of three: a button to leave, a title of one line that takes the width left over,
 * and an item or an empty spacer. A press runs `backAction`, or `popScene` where none is given.
 */
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ImageRequireSource,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

interface CloseTitleHeaderProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** In place of closing the scene. */
  backAction?: () => void;
  /**
   * It also settles the button's spoken name: the back picture is read as back, and any other as
   * close. The tint draws either in plain black.
   */
  backButtonImage?: ImageRequireSource;
  /** At the right end, where otherwise nothing stands. */
  rightItem?: ReactNode;
}

/** The header of screens that draw their own: a button to leave, and the title in the middle. */
export function CloseTitleHeader({
  title,
  titleStyle,
  backAction = () => popScene(),
  backButtonImage = ImageAssets.btn_navi_closed,
  rightItem,
}: CloseTitleHeaderProps) {
  // Compared with the entry in `ImageAssets`, so pass that very constant.
  const isBack = backButtonImage === ImageAssets.btn_navi_back;
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isBack ? spokenName('back') : strings.close}
        activeOpacity={0.8}
        onPress={backAction}
      >
        <Image source={backButtonImage} style={styles.icon} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, titleStyle]}>
        {title}
      </Text>
      {rightItem ?? <View style={styles.side} />}
    </View>
  );
}

/**
 * `icon` and `side` must stay equally wide to keep the title in the middle: 360 across leaves it
 * 260. A `rightItem` 80 wide leaves 230, whose middle lies 15 further left.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
    backgroundColor: Palette.white,
  },
  icon: { width: 50, height: 50, tintColor: Palette.black },
  side: { width: 50 },
  title: {
    flex: 1,
    textAlign: 'center',
    fontFamily: nanumSquare.regular,
    fontSize: 18,
    lineHeight: 30,
    color: Palette.black,
  },
});
