/** How a detail offers to delete what it shows. */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { showAlert } from '#/platform/alert';
import { ImageAssets } from '#/ui/images';

/**
 * The handler is called without the press event, and what it returns is dropped, so a failing
 * promise has to be handled by the caller.
 */
export function DeleteButton({ onPress }: { onPress: () => unknown }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="삭제"
      onPress={() => onPress()}
      style={styles.button}
    >
      <Image source={ImageAssets.trash} resizeMode="contain" style={styles.trash} />
    </TouchableOpacity>
  );
}

export function askToDelete(question: string): Promise<boolean> {
  // The first answer settles the promise, and later calls change nothing. It resolves to false on
  // a refusal, so callers test the value instead of catching.
  return new Promise((answer) => {
    const refuse = () => answer(false);
    const buttons = [
      { text: '확인', onPress: () => answer(true) },
      { text: '취소', onPress: refuse },
    ];
    showAlert('', question, buttons, refuse);
  });
}

const styles = StyleSheet.create({
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  trash: { width: 24, height: 24 },
});
