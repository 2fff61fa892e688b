import { PostcodePopup } from '#/ui/web/PostcodePopup';

interface PostcodeModalProps {
  isVisible: boolean;
  /** Never with an empty address. `onClose` follows. */
  onAddress: (address: string) => void;
  onClose: () => void;
}

/** The search that fills the main line of an address. */
export function PostcodeModal({ isVisible, onAddress, onClose }: PostcodeModalProps) {
  return (
    <PostcodePopup
      name="주소검색"
      isVisible={isVisible}
      onClose={onClose}
      onSelected={({ address }) => {
        if (!address) return;
        onAddress(address);
        onClose();
      }}
    />
  );
}
