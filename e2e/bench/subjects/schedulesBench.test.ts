/*
 * Runs both timers for two people in a real browser against the served app, and expects a positive
 * time from each.
 */
import { launchBrowser, serveApp } from '../../phone';
import { timeInPage } from './schedulesBench';

test('the code that times staging still runs in a page of its own', async () => {
  const { server, address } = await serveApp();
  const browser = await launchBrowser();
  try {
    for (const timer of ['timeStaging', 'timeDeletion'] as const)
      expect(await timeInPage({ browser, address }, timer, 2)).toBeGreaterThan(0);
  } finally {
    await browser.close();
    // Closing a server waits for its open connections, so these are cut first.
    server.closeAllConnections();
    server.close();
  }
});
