import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { renderScene, returnToScene, router } from '#/testing/scene';
import { getPublishedDocument } from '../../../service/documents';
import { EditTaxBillFirstProcessScreen } from './EditTaxBillFirstProcessScreen';

jest.mock('../../../service/documents');

const list = getPublishedDocument as jest.Mock;
const page = (documentId: number, contractorCompanyName: string) => ({
  success: true,
  response: { last: false, content: [{ documentId, contractorCompanyName }] },
});
const press = (button: RegExp | string) => act(async () => fireEvent.press(screen.getByText(button)));

test('the list from before a cancellation is said to be old until it has come anew, whatever is scrolled to', async () => {
  list.mockResolvedValueOnce(page(8, '가온'));
  await renderScene(<EditTaxBillFirstProcessScreen />);
  await press('가온');
  await press('다음');
  const [, { onRefresh }] = router.open.mock.calls[0];
  await returnToScene();
  list.mockRejectedValueOnce('no network').mockResolvedValueOnce(page(5, '새솔'));
  await act(async () => onRefresh());
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  screen.getByText('새솔');
  list.mockResolvedValueOnce(page(9, '가온 취소'));
  await press('Check again');
  screen.getByText('가온 취소');
  expect(screen.queryByText('Check again')).toBeNull();
});
