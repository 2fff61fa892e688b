/** The buttons of the navigation bar, also used by screens that draw their own header. */
import { Image, StyleSheet, TouchableOpacity, View, type ImageRequireSource, type ImageStyle } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { openScene, popScene } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { StartImages } from '#/ui/startImages';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';

interface NavButtonProps {
  image: ImageRequireSource;
  imageStyle?: ImageStyle;
  label: string;
  onPress?: () => void;
}

/**
 * An imageStyle replaces the default instead of merging with it, so a caller that passes one also
 * drops the black tint.
 */
function NavButton({ image, imageStyle = styles.black, label, onPress }: NavButtonProps) {
  return (
    <View style={styles.frame}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} activeOpacity={0.8} onPress={onPress}>
        <Image source={image} style={imageStyle} />
      </TouchableOpacity>
    </View>
  );
}

interface LeaveButtonProps {
  /** In place of closing the scene. */
  onPress?: () => void;
}

/**
 * The default wraps popScene so that the press event is not handed to it as an argument. It also
 * applies when onPress is passed as undefined.
 */
export function NavBackButton({ onPress = () => popScene() }: LeaveButtonProps) {
  return <NavButton image={StartImages.btn_navi_back} label={spokenName('back')} onPress={onPress} />;
}

export function NavCloseButton({ onPress = () => popScene() }: LeaveButtonProps) {
  return <NavButton image={StartImages.btn_navi_closed} label={strings.close} onPress={onPress} />;
}

interface TrackedButtonProps {
  /**
   * Each tracked button fills in its own event name when this is left out.
   */
  event?: string;
  page?: string;
}

/**
 * Tracks first, then pops the scene. Without a page, or with an empty one, the event carries no
 * parameters; the page 'Home' gives { Page: 'Home' }.
 */
function trackAndPop(event: string, page?: string): void {
  EventTracker.track(event, page ? { Page: page } : undefined);
  popScene();
}

/**
 * The handler replaces the default of NavBackButton, so popScene runs once per press, inside
 * trackAndPop.
 */
export function TrackedBackButton({ event = 'navi_back', page }: TrackedButtonProps) {
  return <NavBackButton onPress={() => trackAndPop(event, page)} />;
}

export function TrackedCloseButton({ event = 'navi_close', page }: TrackedButtonProps) {
  return <NavCloseButton onPress={() => trackAndPop(event, page)} />;
}

/** Opens the help pages. The page name tells from where. */
export function NavSupportButton({ currentPageName = '' }: { currentPageName?: string }) {
  const openSupport = () => {
    // The key is current_page here, while the leave buttons send Page; reports that join the two
    // have to know both.
    EventTracker.track('navi_help', currentPageName ? { current_page: currentPageName } : undefined);
    openScene('supportWeb');
  };
  return <NavButton image={StartImages.btn_navi_livechat} label={strings.serviceCenter} onPress={openSupport} />;
}

/** Invites staff. What that takes belongs to the staff lists, so whoever shows the button gives it the action. */
export function NavStaffRightButton({ onPress }: { onPress?: () => void }) {
  // With its own style the icon gets no tint and takes 33 points plus 5 on each side, 43 in all,
  // before the frame adds its margin.
  return <NavButton image={StartImages.icAdd} imageStyle={styles.add} label={strings.inviteStaff} onPress={onPress} />;
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 5 },
  black: { tintColor: Palette.black },
  add: { width: 33, height: 33, margin: 5 },
});
