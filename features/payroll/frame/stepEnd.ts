/** How the screens of a step end. */
import type { OwnScene } from '#/core/ownScene';
import { tell } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';

/** What the scene below is told of a change: it then shows how things stand. */
export const runHasChanged = { needToUpdate: true };

const seeState = '현재 진행 상태를 확인해주세요.';

/** Told in place of sending an order of which nobody knows whether it has arrived, or which is being carried out. */
export const heldBack = {
  unclear: `처리 여부를 확인하지 못했습니다.\n${seeState}`,
  underWay: `이미 처리 중입니다.\n${seeState}`,
};

/** After this nothing more is sent from the screen, which closes when the owner has read the message. */
export async function finish(
  scene: OwnScene,
  { seal, waitFor }: Sending,
  message = '처리 완료되었습니다.',
): Promise<void> {
  seal();
  await waitFor(tell(message));
  scene.close();
}
