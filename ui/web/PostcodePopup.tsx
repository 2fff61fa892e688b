import { StyleSheet, View } from 'react-native';
import { BaseModal } from '../modals/BaseModal';
import { PostcodeSearchView, type PostcodeSelection } from './PostcodeSearchView';

interface PostcodePopupProps {
  /** What screen readers call it. */
  name: string;
  isVisible: boolean;
  /** The popup stays: its owner takes it away. */
  onSelected: (picked: PostcodeSelection) => void;
  onClose: () => void;
}

/** The search for an address, over the form that it fills. */
export function PostcodePopup({ name, isVisible, onSelected, onClose }: PostcodePopupProps) {
  return (
    <BaseModal
      isVisible={isVisible}
      onPressOutside={onClose}
      avoidKeyboard
      accessibilityLabel={name}
      style={styles.frame}
    >
      <View style={styles.search}>
        <PostcodeSearchView jsOptions={{ animation: true, hideMapBtn: true }} onSelected={onSelected} />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({ frame: { paddingHorizontal: 30 }, search: { height: 320 } });
