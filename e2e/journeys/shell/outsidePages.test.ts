/** Pages of other people in the app's own page: what they try must come to nothing. */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { expectScenes, launch, prepareJourneys } from '../../app';

/**
 * This is text, not an object, since the search's answer is forged as a message of text. The page
 * below turns it into a string once more, so that it stands in the script as a literal.
 */
const forgedAddress = JSON.stringify({ zonecode: '00000', address: 'forged' });

/** On a press, which lets a page do more, it tries each way to the app and writes down which of them were open. */
const hostilePage = `<!DOCTYPE html><meta charset="utf-8"><button onclick="attack()">Read on</button><a href="/next">Next</a><p></p><script>
const ways = {
  read: () => top.document.title,
  call: () => top.kelvoHost.store.all(),
  leave: () => { top.location = 'about:blank#left'; },
  run: () => { top.location = 'javascript:document.title="taken"'; },
};
function attack() {
  const open = Object.keys(ways).filter((name) => { try { ways[name](); return true; } catch { return false; } });
  for (const target of [parent, top]) target.postMessage(${JSON.stringify(forgedAddress)}, '*');
  document.querySelector('p').textContent = 'Open ways: ' + open.join();
}
</script>`;

prepareJourneys();

let foreignSite: Server;
let foreignAddress = '';

beforeAll(async () => {
  // Every path gets the same page, so the link to /next also leads to one that works.
  foreignSite = createServer((_request, response) => {
    response.writeHead(200, { 'content-type': 'text/html;charset=UTF-8' }).end(hostilePage);
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens. A port
  // of its own also makes the site another origin than the app.
  await new Promise<void>((resolve) => foreignSite.listen(0, resolve));
  foreignAddress = `http://127.0.0.1:${(foreignSite.address() as AddressInfo).port}/post`;
});
afterAll(() => {
  // Connections that the browser keeps open would hold up the close, so they are ended first.
  foreignSite.closeAllConnections();
  foreignSite.close();
});

async function start(): Promise<Page> {
  const page = await launch();
  await page.waitForFunction(() => window.host.scenes().includes('mainStoreList'));
  return page;
}

/** Opens the hostile page, lets it try, and gives what it found. */
async function openHostilePage(page: Page): Promise<string | null> {
  await openPage(page, foreignAddress);
  const frame = page.frameLocator(`iframe[src="${foreignAddress}"]`);
  // A real key press counts as the user's own action, which a script's click would not.
  await frame.getByRole('button').press('Enter');
  return frame.locator('p').textContent();
}

const openPage = (page: Page, uri: string) =>
  page.evaluate((address) => window.host.open('web', { uri: address, naviTitle: 'A post' }), uri);

test('a linked page shows, and can neither read, call nor leave the app', async () => {
  const page = await start();
  const address = page.url();
  // Nothing after the colon means that each of the four ways threw an error.
  expect(await openHostilePage(page)).toBe('Open ways: ');
  expect(page.url()).toBe(address);
  expect(await page.evaluate(() => window.host.scenes())).toEqual(['mainStoreList', 'web']);
  await page.getByRole('button', { name: '닫기' }).click();
  await page.locator('iframe').waitFor({ state: 'detached' });
});

test('Back goes through the pages of a link while they show, and never once they are closed', async () => {
  const page = await start();
  await page.evaluate(() => window.host.open('dashboard'));
  await openPage(page, foreignAddress);
  const follow = async () => {
    // The wait is set up before the key is pressed, or a quick navigation could be missed.
    const next = page.waitForEvent('framenavigated', (frame) => frame.url().endsWith('/next'));
    await page.frameLocator('iframe').getByRole('link').press('Enter');
    await next;
  };
  await follow();
  const first = page.waitForEvent('framenavigated', (frame) => frame.url() === foreignAddress);
  // The frame's pages share the history of the tab, so this step back belongs to the frame, and
  // the scene around it stays open.
  await page.evaluate(() => history.back());
  await first;
  await expectScenes(page, 'mainStoreList', 'dashboard', 'web');
  // Follows the link again so that the frame has a step in the history when its scene is closed.
  // The next Back must not be spent on that step: it has to close the dashboard at once.
  await follow();
  await page.getByRole('button', { name: '닫기' }).click();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await page.goBack();
  await expectScenes(page, 'mainStoreList');
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('an address that is code never runs', async () => {
  const page = await start();
  // Browsers drop a blank before an address and ignore the case of its scheme, so the second
  // spelling is the same code as the first.
  for (const code of ['javascript:top.document.title="taken"', ' JavaScript:top.document.title="taken"']) {
    await openPage(page, code);
    await page.getByRole('button', { name: '닫기' }).last().waitFor();
    expect(await page.locator('iframe').count()).toBe(0);
  }
  expect(await page.title()).not.toBe('taken');
});

test("a page of the app's own site gets none of the app's rights, however its address is written", async () => {
  const page = await start();
  const address = new URL('/standin/requests', page.url()).href;
  // In a host name %61 is read as the letter a. Both spellings lead to the app's own server,
  // though they differ when compared as text.
  for (const uri of [address, address.replace('localhost', 'loc%61lhost')]) {
    await openPage(page, uri);
    const frame = page.locator(`iframe[src="${uri}"]`);
    // The browser gives null here when the framed document counts as another origin. For a page
    // from the app's own server that takes more than its address: the frame itself must be cut
    // off.
    expect(await frame.evaluate((element: HTMLIFrameElement) => element.contentDocument)).toBeNull();
  }
});

test('the postcode search hears its own page alone', async () => {
  const page = await start();
  // The list lies on the window because the callback runs in the page, and later calls have to
  // find it there.
  await page.evaluate(() => {
    const picked: unknown[] = [];
    Object.assign(window, { picked });
    window.host.open('daumPostcode', { daumPostcode: (address: unknown) => picked.push(address) });
  });
  const search = page.frameLocator('iframe').getByRole('button', { name: '올림픽로 435' });
  await search.waitFor();
  // The first forged answer comes from the app's own window, the next from a page in another
  // frame. Both are sent while the search is open, and before the real choice.
  await page.evaluate((text) => window.postMessage(text, '*'), forgedAddress);
  await openHostilePage(page);
  await page.getByRole('button', { name: '닫기' }).last().click();
  await page.locator(`iframe[src="${foreignAddress}"]`).waitFor({ state: 'detached' });
  await search.click();
  await page.waitForFunction(() => (window as unknown as { picked: unknown[] }).picked.length > 0);
  // One entry in the list proves that neither forged answer was taken, since those came first and
  // would stand before it.
  expect(await page.evaluate(() => (window as unknown as { picked: unknown[] }).picked)).toEqual([
    { zonecode: '05551', fullRoadAddr: '서울 송파구 올림픽로 435 (신천동, 파크리오)', sido: '서울', sigungu: '송파구' },
  ]);
});
