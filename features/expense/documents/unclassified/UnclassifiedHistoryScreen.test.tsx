import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScene, returnToScene, router } from '#/testing/scene';
import { postWriteDocument } from '../../service/drafts';
import { getUnclassifiedList } from '../../service/matching';
import { UnclassifiedHistoryScreen } from './UnclassifiedHistoryScreen';

jest.mock('../../service/drafts');
jest.mock('../../service/matching');

const entries = ['윤서준', '한도윤'].map((transactionName, index) => ({
  depositWithdrawalHistoryId: index + 1,
  transactionName,
}));
const list = getUnclassifiedList as jest.Mock;

/** A sheet that slides away still hides what lies below it. */
async function press(name: string) {
  const button = await screen.findByText(name);
  await act(async () => fireEvent.press(button));
}

beforeEach(() => {
  list.mockResolvedValue({ success: true, response: entries });
  (postWriteDocument as jest.Mock).mockResolvedValue({ success: true, response: { documentId: 7 } });
});

test.each([
  ['a match', '기존 발급 서류와 매칭', 'onRefreshMain'],
  ['an invoice', '해당내역으로, 세금계산서 신규발행', 'onRefresh'],
])('a deposit comes back once the network does, when %s for it has failed', async (_what, way, news) => {
  await renderScene(<UnclassifiedHistoryScreen />);
  await press('윤서준');
  await press('다음');
  await press(way);
  await waitFor(() => expect(router.open).toHaveBeenCalled());
  list.mockRejectedValue('offline');
  await returnToScene();
  await act(async () => router.open.mock.lastCall[1][news]());
  const retry = await screen.findByText('Check again');
  expect(screen.queryByText('한도윤')).toBeNull();
  list.mockResolvedValue({ success: true, response: entries });
  await act(async () => fireEvent.press(retry));
  screen.getByText('윤서준');
  screen.getByText('한도윤');
});
