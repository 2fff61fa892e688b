import { StyleSheet, View } from 'react-native';
import { BaseModal } from '#/ui/modals/BaseModal';
import { PostcodeSearchView } from '#/ui/web/PostcodeSearchView';

interface PostcodeModalProps {
  isVisible: boolean;
  /** Never with an empty address. `onClose` follows. */
  onAddress: (address: string) => void;
  onClose: () => void;
}

/** The search that fills the main line of an address. */
export function PostcodeModal({ isVisible, onAddress, onClose }: PostcodeModalProps) {
  return (
    <BaseModal
      isVisible={isVisible}
      onPressOutside={onClose}
      avoidKeyboard
      accessibilityLabel="주소검색"
      style={styles.frame}
    >
      <View style={styles.search}>
        <PostcodeSearchView
          jsOptions={{ animation: true, hideMapBtn: true }}
          onSelected={({ address }) => {
            if (!address) return;
            onAddress(address);
            onClose();
          }}
        />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 30 },
  search: { height: 320 },
});
