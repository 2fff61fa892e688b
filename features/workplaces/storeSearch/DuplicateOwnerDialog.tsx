/*
 * Warns that a workplace is already registered and lists its owners. The dialog keeps no state:
 * the caller passes the store and the visibility, and acts on the outcome. Both the cancel button
 * and the close icon report `onClose`, while the main button reports `onRegister`; neither hides
 * the dialog by itself.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { domesticPhoneNumber } from '#/core/phoneNumber';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { FButton } from '#/ui/buttons/FButton';
import { BaseModal } from '#/ui/modals/BaseModal';
import { CloseIcon } from '#/ui/modals/CloseIcon';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { MainButton } from '../MainButton';
import type { RegisteredOwnerItem, StoreSearchItem } from './findStores';

interface DuplicateOwnerDialogProps {
  isVisible: boolean;
  /**
   * May be undefined, for instance before a store has been chosen. The list of owners is then
   * empty.
   */
  store: StoreSearchItem | undefined;
  onClose: () => void;
  onRegister: () => void;
}

/** Shows who already runs a workplace, before the user registers it all the same. */
export function DuplicateOwnerDialog({ isVisible, store, onClose, onRegister }: DuplicateOwnerDialogProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={strings.duplicateStore} boxStyle={styles.box}>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings.duplicateStore}
      </Text>
      <Text style={styles.text}>{strings.sameStoreCheckOwner}</Text>
      <ScrollView tabIndex={0} style={styles.owners}>
        {listOf(store?.already_resister_stores).map((owner, index) => (
          <RegisteredOwnerRow key={index} overlapedStoreTitle={textOf(store?.name)} owner={owner} />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <FButton rounded onPress={onClose} containerStyle={styles.half} style={styles.cancel}>
          <Text style={styles.cancelText}>{strings.cancelAndBack}</Text>
        </FButton>
        <MainButton text={strings.addStore} onPress={onRegister} style={styles.half} />
      </View>
      <CloseIcon onPress={onClose} />
    </BaseModal>
  );
}

/**
 * One owner's entry. The store's name comes from the search result and is the same in each row, so
 * the id tells the rows apart: 900 gives "(store900)" after the name.
 */
function RegisteredOwnerRow({
  overlapedStoreTitle,
  owner,
}: {
  overlapedStoreTitle: string;
  owner: RegisteredOwnerItem;
}) {
  // An owner name or phone number that comes out empty is shown as "-", so the label never stands
  // alone. The phone number is tested after formatting.
  return (
    <View style={styles.owner}>
      <Text style={styles.store}>{`${overlapedStoreTitle} (store${textOf(owner.store_id)})`}</Text>
      <Text style={styles.text}>{`${strings.storeOwner} : ${textOf(owner.owner_username) || '-'}`}</Text>
      <Text
        style={styles.text}
      >{`${strings.phoneNumber} : ${domesticPhoneNumber(textOf(owner.owner_phone)) || '-'}`}</Text>
    </View>
  );
}

/**
 * The list has a fixed height and does not grow, so a long list of owners scrolls inside the box
 * and the buttons below stay in place. The wider top padding leaves room for the close icon.
 * `half` gives both buttons an equal share of the row.
 */
const styles = StyleSheet.create({
  box: { gap: 12, padding: 20, paddingTop: 40 },
  heading: { fontFamily, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Palette.dark },
  text: { fontFamily, fontSize: 14, lineHeight: 21, color: Palette.metallicBlue },
  owners: { height: 260, flexGrow: 0, borderTopWidth: 1, borderColor: Palette.lightPeriwinkle },
  owner: { gap: 2, paddingVertical: 12, borderBottomWidth: 1, borderColor: Palette.lightPeriwinkle },
  store: { fontFamily, fontSize: 15, lineHeight: 22, fontWeight: fontWeight('600'), color: Palette.dark },
  buttons: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  cancel: { minHeight: 50, borderWidth: 1, borderColor: Palette.lightPeriwinkle, backgroundColor: Palette.white },
  cancelText: { fontFamily, fontSize: 15, textAlign: 'center', color: Palette.metallicBlue },
});
