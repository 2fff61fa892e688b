/*
 * Runs one paging story against both the posts and the comments: a page arrives, loading it again
 * fails, then the next page succeeds. The retry notice must outlive that later success, since only
 * a fresh load makes the old entries current. Each table row names the mocked request, the screen
 * and its own way of causing the reload.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { deleteComment, getCommentList, getContentsList } from '#/api/clients/posts';
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import { renderScene } from '#/testing/scene';
import { TimeLineDetailScreen } from './detail/TimeLineDetailScreen';
import { TimeLineScreen } from './feed/TimeLineScreen';

jest.mock('#/api/clients/posts');
jest.mock('./posts/loadReader');

const reader = { storeId: '101', userId: 5 } as MyProfileData;
const post = { postId: 3, imageList: [] as string[] } as TimeLinePost;
const list = () => screen.UNSAFE_getByType(FlatList).props;

/** A sheet that slides away still hides what lies below it. */
async function press(text: string) {
  const button = await screen.findByText(text);
  await act(async () => fireEvent.press(button));
}

/**
 * The refused deletion is what prompts the comments to be loaded again, and it is that load which
 * then fails.
 */
async function loseRemoval() {
  (deleteComment as jest.Mock).mockRejectedValue('no network');
  await press('답글 9');
  await press('삭제하기');
}

test.each([
  ['posts', getContentsList, <TimeLineScreen />, () => act(async () => list().refreshControl.props.onRefresh())],
  ['comments', getCommentList, <TimeLineDetailScreen selectedItem={post} myProfileData={reader} />, loseRemoval],
])('old %s are said to be old until they have come anew, whatever is scrolled to', async (_, load, drawn, reload) => {
  const page = (id: number) => {
    const words = { userId: 5, content: `글 ${id}`, comment: `답글 ${id}` };
    return { data: { last: false, content: [{ ...words, indexId: id, postId: id, commentId: id }] } };
  };
  // In order of calls: entry 9 arrives, the reload is refused, and from then on entry 8 arrives,
  // for the next page as for the retry.
  (load as jest.Mock).mockResolvedValueOnce(page(9)).mockRejectedValueOnce('no network').mockResolvedValue(page(8));
  await renderScene(drawn);
  await reload();
  await act(async () => list().onEndReached());
  // Fits both "글 8" of a post and "답글 8" of a comment, so one line serves both rows of the table.
  await screen.findAllByText(/글 8/);
  await press('Check again');
  expect(screen.queryByText('Check again')).toBeNull();
});
