/** What goes through the tax portal can only be written with its account linked and the joint certificate registered. */
import { Platform } from 'react-native';
import { ignoreFailure } from '#/core/failures';
import { handOff } from '#/core/handOff';
import type { OwnScene } from '#/core/ownScene';
import { openScene, type SceneKey } from '#/core/scenes';
import { postToHost } from '#/platform/host';
import { ask } from '#/ui/alerts';
import { getIsStoreSetting } from '../service/home';
import { payloadOf } from '../service/storeCall';

/** By this the host of iOS knows who asks for the certificate. */
type CertificateType = 'homeTax' | 'document';

async function registerCertificate(type: CertificateType): Promise<void> {
  if (Platform.OS === 'ios') postToHost({ name: 'ShowJointCertificate', type });
  else await handOff('goTransferMain', 'TransferMainActivity', { finance_type: 'document' });
}

function offerSetUp(subject: string, setUp: () => unknown): false {
  ask(`${subject} 발행 하기 위해 홈택스 계정 정보와 공동인증서를 등록 해주세요.`)
    .then((isConfirmed) => isConfirmed && setUp())
    .catch(ignoreFailure);
  return false;
}

/**
 * True when writing may go on. False when the user is being told what is missing, and led to where it is set up; nothing
 * when the settings could not be read, or `scene` has been left meanwhile. `label` names the kind of document, `route` the
 * scene to come back to.
 */
export async function checkWriteDocumentPermission(
  label: string,
  route: SceneKey,
  certificateType: CertificateType,
  scene: OwnScene,
): Promise<boolean | undefined> {
  const settings = await getIsStoreSetting().then(payloadOf).catch(ignoreFailure);
  if (settings === undefined || !scene.isOnTop()) return undefined;
  if (!settings?.hometaxSyncSetting) {
    return offerSetUp(`${label}을(를)`, () => openScene('homeTaxAccountInterlock', { route, isPost: true }));
  }
  if (!settings.pfxFileSetting) return offerSetUp(`${label}을`, () => registerCertificate(certificateType));
  return true;
}
