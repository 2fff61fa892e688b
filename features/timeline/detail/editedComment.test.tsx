import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCommentList, putCommentModification, type ServerComment } from '#/api/clients/posts';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';
import { hold } from '#/testing/heldCall';
import { renderScene } from '#/testing/scene';
import { TimeLineDetailScreen } from './TimeLineDetailScreen';

jest.mock('#/api/clients/posts');

const myProfileData = { storeId: '1', userId: 7, userName: '한가람', profileImage: null, roleId: 1 };
const post = { postId: 5, userId: 7, content: '', imageList: [], readRoles: [] } as unknown as TimeLinePost;
const comment = { commentId: 9, userId: 7, userName: '한가람', comment: 'one' } as ServerComment;
const commentsAre = (...content: ServerComment[]) =>
  jest.mocked(getCommentList).mockResolvedValue({ data: { content, last: true } } as never);

const editField = () => screen.queryByLabelText('수정하기');
const newField = () => screen.queryByPlaceholderText('답글을 입력해주세요.');

async function type(text: string) {
  await act(async () => fireEvent.changeText(editField()!, text));
}

async function update() {
  await act(async () => void fireEvent.press(screen.getByText('업데이트')));
}

beforeEach(async () => {
  commentsAre(comment);
  await renderScene(<TimeLineDetailScreen selectedItem={post} myProfileData={myProfileData} />);
  await act(async () => fireEvent.press(screen.getByText('one')));
  await act(async () => fireEvent.press(screen.getByText('수정하기')));
  // Once the menu has gone.
  await screen.findByLabelText('수정하기');
  await type('two');
});

it('keeps what is typed into a comment while its update is under way', async () => {
  const answer = hold(putCommentModification);
  await update();
  await type('two and three');
  await answer({ data: { comment: 'two' } });
  expect(editField()).toHaveProp('value', 'two and three');

  jest.mocked(putCommentModification).mockResolvedValueOnce({ data: { comment: 'two and three' } });
  await update();
  expect(jest.mocked(putCommentModification).mock.lastCall).toEqual(['1', 5, 9, { comment: 'two and three' }]);
  expect(editField()).toBeNull();
  expect(newField()).toBeOnTheScreen();
});

it('lets a new comment be written when the one that was being edited has gone', async () => {
  const refuse = hold(putCommentModification);
  await update();
  await type('two and three');
  commentsAre();
  await refuse(Promise.reject('gone'));
  expect(editField()).toBeNull();
  expect(newField()).toBeOnTheScreen();
});
