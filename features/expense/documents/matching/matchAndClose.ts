import { isRefused } from '#/api/refusals';
import type { OwnScene } from '#/core/ownScene';
import { showToast } from '#/ui/toast/showToast';
import { postMatchDocument } from '../../service/matching';
import { payloadOf } from '../../service/storeCall';

/**
 * Settles documents with bank entries. When the answer is lost, the scene closes too: another press could match them
 * twice, and the scene below shows whether they still wait.
 */
export async function matchAndClose(scene: OwnScene, match: Parameters<typeof postMatchDocument>[0], toast: string) {
  try {
    payloadOf(await postMatchDocument(match));
    showToast(toast);
  } finally {
    if (!isRefused(match)) scene.close();
  }
}
