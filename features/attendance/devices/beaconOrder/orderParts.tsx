/*
 * Supplies the pieces of the beacon order form: the field for the recipient, the address heading
 * with its check box, and the notice that the order is complete. They keep no state of their own;
 * values come in as props and each action goes back through a callback.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BoxedInput, FormHeading } from '#/domain/address/formParts';
import { ImageAssets } from '#/ui/images';
import { InformativeModal } from '#/ui/modals/InformativeModal';
import { Palette, Typography } from '#/ui/theme';

/**
 * The input shows only `name`, so a caller that does not store what `onChange` reports would see
 * the typing undone.
 */
export function RecipientField({ name, onChange }: { name: string; onChange: (name: string) => void }) {
  return (
    <>
      <FormHeading text={strings.recipient} />
      <BoxedInput
        accessibilityLabel={strings.recipient}
        placeholder={strings.commonFullName}
        value={name}
        onChangeText={onChange}
      />
    </>
  );
}

interface AddressHeadingProps {
  text: string;
  sameAsStoreAddress: boolean;
  onToggle: () => void;
}

/**
 * A press only calls `onToggle`; the mark changes once the caller passes a new
 * `sameAsStoreAddress`. `hitSlop` lets presses up to 10 points outside the small box count.
 */
export function AddressHeading({ text, sameAsStoreAddress, onToggle }: AddressHeadingProps) {
  return (
    <View style={styles.heading}>
      <FormHeading text={text} />
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={sameAsStoreAddress}
        hitSlop={10}
        onPress={onToggle}
        style={styles.check}
      >
        <Image source={sameAsStoreAddress ? ImageAssets.btn_check_on : ImageAssets.btn_check_off} style={styles.mark} />
        <Text style={styles.checkText}>{strings.sameAddress}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The texts come after the spread, so the caller decides only about visibility and what follows
 * the hiding.
 */
export function OrderCompletedModal(popup: { isModalVisible: boolean; onModalHide: () => void }) {
  return (
    <InformativeModal
      {...popup}
      title={strings.deviceRequestCompleted}
      titleHighlight={strings.deviceRequestCompletedHighlight}
      desc={strings.deviceRequestCompletedDesc}
    />
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', justifyContent: 'space-between', gap: 6 },
  check: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 22, height: 22 },
  checkText: { ...Typography.body2, color: Palette.metallicBlue },
});
