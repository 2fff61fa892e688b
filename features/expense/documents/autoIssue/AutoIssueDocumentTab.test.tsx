import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { expenseAPI } from '#/api/request';
import { renderScene, settle } from '#/testing/scene';
import { AutoIssueDocumentTab } from './AutoIssueDocumentTab';

jest.mock('#/api/request');
// Lists draw their later rows by timers.
jest.useFakeTimers();

const server = jest.mocked(expenseAPI) as jest.Mock;
const refused = { success: false };

async function press(name: string): Promise<void> {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

beforeEach(async () => {
  const rows = [{ recurringDocumentId: 7, companyName: '가람상사', pause: true }];
  server.mockReset().mockResolvedValue({ success: true, response: { last: true, content: rows } });
  await renderScene(<AutoIssueDocumentTab />);
  server.mockClear().mockResolvedValueOnce(refused);
});

test('a paused document is resumed, a running one paused, and a refused press changes nothing', async () => {
  for (const name of ['재개', '재개', '일시정지']) await press(`가람상사 자동 발행 ${name}`);
  const sent = server.mock.calls.flatMap(([path]: string[]) => /\/7\/play.*/.exec(path!) ?? []);
  expect(sent).toEqual(['/7/play?play=true', '/7/play?play=true', '/7/play?play=false']);
});

test('a document goes once the server has deleted it', async () => {
  for (const left of [1, 0]) {
    await press('가람상사 메뉴');
    await press('삭제하기');
    expect(screen.queryAllByText(/가람상사/)).toHaveLength(left);
  }
});

test('old documents are said to be old, also once further ones have come', async () => {
  const list = () => screen.UNSAFE_getByType(FlatList).props;
  const content = [{ recurringDocumentId: 8, companyName: '새솔유통' }];
  server.mockReset().mockResolvedValue({ success: true, response: { last: false, content } });
  await act(async () => list().refreshControl.props.onRefresh());
  server.mockRejectedValueOnce('no network');
  await act(async () => list().refreshControl.props.onRefresh());
  await act(async () => list().onEndReached());
  await press('Check again');
  expect(screen.queryByText('Check again')).toBeNull();
});
