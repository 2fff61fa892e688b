/** The host of recordings and attachments, and the folder in which the phone keeps both. */
import type { Id } from '#/api/clients/endpoint';
import { BASE_DOMAIN_SALES, SALES_CLIENT_KEY } from '#/core/configuration';
import { ignoreFailure } from '#/core/failures';
import { AuthService } from '#/core/storage/AuthService';
import { currentUserId } from '#/core/storage/currentIds';
import { downloadForUser, type Download } from '#/platform/download';
import { documentsFolder, sharedFolder } from '#/platform/files';
import { appVersion, osType } from '#/ui/constants';
import { showToast } from '#/ui/toast/showToast';
import { currentSalesPath } from '../service/SalesService';

export function recordingFolder(): string {
  const shared = sharedFolder();
  return shared ? `${shared}/Music/Quendrix` : `${documentsFolder()}/VoiceRecord`;
}

const json = 'application/json;charset=UTF-8';

/** The download of what lies at a path below the current sales workplace. */
export async function salesDownload(path: string, name: string): Promise<Download> {
  const storage = AuthService.getInstance();
  return {
    address: BASE_DOMAIN_SALES + (await currentSalesPath(path)),
    headers: {
      Accept: json,
      'Content-Type': json,
      key: SALES_CLIENT_KEY,
      'app-version': appVersion,
      platform: osType,
      'access-token': (await storage.getToken()) ?? '',
      user_id: await currentUserId(),
    },
    folder: recordingFolder(),
    name,
  };
}

/** Saves an attachment of a history entry, and tells whether that has worked. */
export async function downloadToStorage(
  storeId: Id,
  historyId: Id,
  attachFileId: Id,
  fileName: string,
): Promise<boolean> {
  try {
    await downloadForUser(
      await salesDownload(`/stores/${storeId}/leads/histories/${historyId}/attach/${attachFileId}`, fileName),
    );
  } catch (reason) {
    ignoreFailure(reason);
    return false;
  }
  showToast('저장이 완료 되었습니다.');
  return true;
}
