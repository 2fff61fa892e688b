import { button, openTourScene, postedTo, prepareJourneys, standin, topScene } from '../../app';
import { press, shown } from '../../onTop';

prepareJourneys();

const base = '/v1/sales/sales-stores/203';

test('a pull loads each card of the home once more, and the cards lead on', async () => {
  const page = await openTourScene('salesHome');
  const reloaded = page.waitForResponse(/\/activities/);
  await button(page, '새로고침').last().focus();
  await page.keyboard.press('Enter');
  await reloaded;
  // One call comes from the opening and one from the pull.
  for (const path of [`${base}/trend`, `${base}/calls`, `${base}/users`, '/wp-json/wp/v2/posts'])
    expect(await standin.calls(path)).toHaveLength(2);
  expect(await page.getByText('설정 도우미').count()).toBe(0);

  await press(page, /연락처에 추가했습니다/);
  await topScene(page, 'salesContact');
  await press(page, '알림');
  await shown(page, /^\d+월 \d+일 \d\d:\d\d:\d\d$/).waitFor();
  expect(await postedTo('/api/v3/notice/loadPostings')).toEqual([{ app_type: 1, source_type: 0, store_id: '203' }]);
  await press(page, '닫기');
  await press(page, '뒤로 다온마트 영업');
  await press(page, '전체 내역보기');
  await topScene(page, 'salesRecentHistoryList');
  await shown(page, '메모를').waitFor();
  // Accepts the two parameters in either order. The mouse is then moved over the list, because
  // wheel events go to whatever lies under it.
  const nextPage = page.waitForResponse(/size=20&page=1|page=1&size=20/);
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 700);
  await page.waitForTimeout(400);
  await page.mouse.wheel(0, 3000);
  await nextPage;
  await press(page, /통화했습니다/);
  await topScene(page, 'salesHistoryDetail');
});
