import { useState } from 'react';
import { OneButtonTitleModal } from '#/ui/modals/modalKit';

/** Shown while there is a message, which stays readable while the popup goes. */
export function MessageModal({ message, onConfirm }: { message: string; onConfirm: () => void }) {
  const [lastMessage, setLastMessage] = useState(message);
  if (message && message !== lastMessage) setLastMessage(message);
  return <OneButtonTitleModal isVisible={message !== ''} title={lastMessage} btnText="확인" onPress={onConfirm} />;
}
