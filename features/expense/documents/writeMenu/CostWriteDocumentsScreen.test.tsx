/*
 * Presses a row of the menu and checks where it leads under given tax portal settings. Services,
 * hand-off and host are automatic mocks, while the menu, the permission check and the choice of
 * beginning run for real. Each test therefore covers the path from the press to the opened scene
 * or the message to the host.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { handOff } from '#/core/handOff';
import { postToHost } from '#/platform/host';
import { alerts, renderScene, router } from '#/testing/scene';
import { postWriteDocument } from '../../service/drafts';
import { getIsStoreSetting } from '../../service/home';
import { CostWriteDocumentsScreen } from './CostWriteDocumentsScreen';

jest.mock('../../service/drafts');
jest.mock('../../service/home');
jest.mock('#/core/handOff');
jest.mock('#/platform/host');

/**
 * Both refusals end in this text; only the particle after the title differs, 을(를) for the account
 * and 을 for the certificate.
 */
const advice = ' 발행 하기 위해 홈택스 계정 정보와 공동인증서를 등록 해주세요.';
const route = 'costWriteDocuments';

async function pressWith(settings: object, title: string) {
  jest.mocked(getIsStoreSetting).mockResolvedValue({ success: true, response: settings });
  await renderScene(<CostWriteDocumentsScreen />);
  // The asynchronous act lets the promises started by the press settle before the test goes on.
  await act(async () => fireEvent.press(screen.getByText(title)));
}

// Clears the recorded calls but keeps mocked results, so a test has to set the replies it depends
// on.
beforeEach(() => jest.clearAllMocks());

test('without a tax portal account a tax invoice leads to its linking', async () => {
  await pressWith({}, '전자세금계산서');
  await alerts.answer();
  expect(alerts.told()).toEqual([`전자세금계산서을(를)${advice}`]);
  expect(router.open.mock.calls).toEqual([['homeTaxAccountInterlock', { route, isPost: true }]]);
  expect(postWriteDocument).not.toHaveBeenCalled();
});

test.each([
  ['android', [['goTransferMain', 'TransferMainActivity', { finance_type: 'document' }]], []],
  ['ios', [], [[{ name: 'ShowJointCertificate', type: 'document' }]]],
] as const)('without a certificate the host of %s is asked to register one', async (system, handOffs, messages) => {
  // The system is read only once the alert is answered, so the replacement has to last until then.
  // It is undone before the expectations, so that a failed one does not leave it in place.
  const played = jest.replaceProperty(Platform, 'OS', system);
  await pressWith({ hometaxSyncSetting: true }, '세금계산서 정기발행');
  await alerts.answer();
  played.restore();
  expect(alerts.told()).toEqual([`세금계산서 정기발행을${advice}`]);
  expect([jest.mocked(handOff).mock.calls, jest.mocked(postToHost).mock.calls]).toEqual([handOffs, messages]);
  expect(postWriteDocument).not.toHaveBeenCalled();
});

test('a sales invoice needs neither', async () => {
  const documentInfo = { documentId: 7 };
  jest.mocked(postWriteDocument).mockResolvedValue({ success: true, response: documentInfo as never });
  await pressWith({}, '거래명세서');
  expect(router.open).toHaveBeenCalledWith('taxBillFirstProcess', { route, documentInfo });
  // Rows without the tax portal tag skip the settings request altogether.
  expect(getIsStoreSetting).not.toHaveBeenCalled();
});
