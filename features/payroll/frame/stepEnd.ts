/** How the screens of a step end. */
import { popAndRefresh } from '#/core/scenes';
import { tell } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';

export const closeAndRefresh = () => popAndRefresh({ needToUpdate: true });

/** Told when the server does not show whether an order has arrived. The scene below then shows how things stand. */
export const unclearOutcome = '처리 여부를 확인하지 못했습니다.\n현재 진행 상태를 확인해주세요.';

/** After this nothing more is sent from the screen, which closes when the owner has read the message. */
export async function finish({ seal, waitFor }: Sending, message = '처리 완료되었습니다.'): Promise<void> {
  seal();
  await waitFor(tell(message));
  closeAndRefresh();
}
