import { launchBrowser, serveApp } from '../../phone';
import { timeStaging } from './schedulesBench';

test('the code that times staging still runs in a page of its own', async () => {
  const { server, address } = await serveApp();
  const browser = await launchBrowser();
  try {
    expect(await timeStaging(2, { browser, address })).toBeGreaterThan(0);
  } finally {
    await browser.close();
    server.closeAllConnections();
    server.close();
  }
});
