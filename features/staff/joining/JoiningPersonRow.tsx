import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { StaffListItem } from '#/api/clients/staff';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { BorderButton } from '#/ui/buttons/BorderButton';
import { ImageAssets } from '#/ui/images';
import { Portrait } from '#/ui/profileImage/Portrait';
import { fontFamily, Palette } from '#/ui/theme';
import { nameOf } from '../lists/listedPeople';

interface JoiningPersonRowProps {
  person: StaffListItem;
  /** For somebody who asks to join. */
  onApprove?: () => void;
  onReject?: () => void;
  /** For somebody whose terms are still to be set: the whole row is pressed. */
  onSetTerms?: () => void;
}

/** Somebody with an account, on the way into the workplace. */
export function JoiningPersonRow({ person, onApprove, onReject, onSetTerms }: JoiningPersonRowProps) {
  const name = nameOf(person);
  const row = (
    <View style={styles.row}>
      <ProfilePicture address={textOf(person.profile_img)} name={name} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {onApprove && onReject && (
        <View style={styles.decisions}>
          <DecisionButton text={strings.approve} name={name} onPress={onApprove} />
          <DecisionButton text={strings.reject} name={name} onPress={onReject} />
        </View>
      )}
      {onSetTerms && (
        <View style={styles.setting}>
          <Text style={styles.settingText}>{strings.setting}</Text>
          <Image source={ImageAssets.btn_arrow_gray} />
        </View>
      )}
    </View>
  );
  if (!onSetTerms) return row;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onSetTerms}>
      {row}
    </TouchableOpacity>
  );
}

interface ProfilePictureProps {
  address: string;
  name: string;
}

/** Shown large when pressed, if there is one. */
function ProfilePicture({ address, name }: ProfilePictureProps) {
  const picture = <Portrait source={{ uri: address }} widthStyle="42" heightStyle="42" />;
  if (!address) return picture;
  const showLarge = () => openScene('imagePopup', { navigationTitle: '프로필 이미지', profileImageUrl: address });
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={`프로필 이미지 ${name}`} onPress={showLarge}>
      {picture}
    </TouchableOpacity>
  );
}

interface DecisionButtonProps {
  text: string;
  /** Whom it decides about: read out with the text. */
  name: string;
  onPress: () => void;
}

function DecisionButton({ text, name, onPress }: DecisionButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={`${text} ${name}`} onPress={onPress}>
      <BorderButton text={text} style={styles.decision} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 10,
    minHeight: 74,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  // Where it has no room left beside the name, what follows moves below.
  name: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 80,
    fontFamily,
    fontSize: 16,
    fontWeight: 'bold',
    color: Palette.dark,
  },
  decisions: { flexDirection: 'row', gap: 10, marginLeft: 'auto' },
  // Wide enough for the word in any language.
  decision: { width: 'auto', minWidth: 60, paddingHorizontal: 8 },
  setting: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  settingText: { fontFamily, fontSize: 16, color: Palette.deepSkyBlue },
});
