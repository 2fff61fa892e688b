/*
 * Checks when the profile page reads its data again, with the API clients mocked and the page's
 * place in the scene stack set by a context. A test covers the page by setting it off the top,
 * changes the mocked answers meanwhile, and uncovers it again. Notices should be read anew only
 * after a visit to the timeline, and the editor should open only with a profile read at that
 * moment.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getStoreTimeLineList } from '#/api/clients/posts';
import { getProfileDetail } from '#/api/clients/profile';
import { IsOnTopContext } from '#/core/ownScene';
import { renderScene, router, settle } from '#/testing/scene';
import { StoreProfileSettingScreen } from './StoreProfileSettingScreen';

jest.mock('#/api/clients/posts');
jest.mock('#/api/clients/profile');
jest.mock('#/api/clients/user', () => ({ getRoleId: async () => ({ data: 4 }), getProfile: async () => ({}) }));
// The map and other web content are not under test, so the view draws nothing.
jest.mock('#/platform/WebView', () => ({ WebView: () => null }));

const page = (isOnTop: boolean) => (
  <IsOnTopContext value={isOnTop}>
    <StoreProfileSettingScreen modifyProfileDetail={jest.fn()} />
  </IsOnTopContext>
);

/**
 * Renders the same tree with another context value, so the page keeps its state and refs as it
 * does under another scene. Settling lets the reads that this starts finish.
 */
async function setOnTop(isOnTop: boolean): Promise<void> {
  screen.rerender(page(isOnTop));
  await settle();
}

/**
 * Five notices are a full page, without which the button to the timeline would not be shown.
 */
const answerNotices = (content: string) =>
  jest.mocked(getStoreTimeLineList).mockResolvedValue({
    data: { content: [1, 2, 3, 4, 5].map((postId) => ({ postId, content: `${content} ${postId}` })) },
  } as never);

test('the notices are read again after the timeline, where they may have been edited', async () => {
  jest.mocked(getProfileDetail).mockResolvedValue({ data: {} } as never);
  answerNotices('old');
  await renderScene(page(true));
  await setOnTop(false);
  await setOnTop(true);
  // Coming back without having opened the timeline reads nothing, so the count is still that of
  // the first load.
  expect(getStoreTimeLineList).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('사업장 소식 더보기'));
  expect(router.open).toHaveBeenCalledWith('sendbirdChat', undefined);
  await setOnTop(false);
  answerNotices('new');
  await setOnTop(true);
  expect(screen.getByText('new 1')).toBeTruthy();

  fireEvent.press(screen.getByText('사업장 소식 더보기'));
  await setOnTop(false);
  // After a failed read the old copies must go rather than stay open to editing.
  jest.mocked(getStoreTimeLineList).mockRejectedValue('No network');
  await setOnTop(true);
  expect(screen.queryByText('new 1')).toBeNull();
});

test('the editor begins with what a colleague has entered meanwhile, and never with an old copy', async () => {
  const answerProfile = (storeHomepage: string) => ({ data: { storeHomepage } }) as never;
  jest.mocked(getProfileDetail).mockResolvedValue(answerProfile(''));
  answerNotices('old');
  await renderScene(page(true));
  // The first press meets the failure and opens nothing; the second gets the new homepage and
  // opens the editor once. This is why the loop expects 0 and then 1.
  jest.mocked(getProfileDetail).mockRejectedValueOnce('No network').mockResolvedValue(answerProfile('cafe.example'));
  for (const opened of [0, 1]) {
    fireEvent.press(screen.getByText('수정하기'));
    await settle();
    expect(router.open).toHaveBeenCalledTimes(opened);
  }
  expect(router.open.mock.calls[0][1]).toMatchObject({ homepageAddressText: 'cafe.example' });
});
