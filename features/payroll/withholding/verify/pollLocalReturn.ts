import type { LocalTaxReportState } from '#/api/clients/payrollTax';
import { ignoreFailure } from '#/core/failures';

export const pollInterval = 15_000;
const mostPolls = 12;

/**
 * Asks at a fixed beat, whether or not the last poll has answered, until the return is filed or has failed. Failed
 * polls count, and the last is waited for one beat at most: the wait ends whatever the network does.
 */
export function pollLocalReturn(
  ask: () => Promise<LocalTaxReportState | undefined>,
  signal: AbortSignal,
): Promise<LocalTaxReportState | 'expired' | 'stopped'> {
  if (signal.aborted) return Promise.resolve('stopped');
  return new Promise((resolve) => {
    let sent = 0;
    let answered = 0;
    const stop = () => end('stopped');
    const timer = setInterval(() => (sent < mostPolls ? void poll() : end('expired')), pollInterval);
    signal.addEventListener('abort', stop);

    function end(outcome: Parameters<typeof resolve>[0]): void {
      clearInterval(timer);
      signal.removeEventListener('abort', stop);
      resolve(outcome);
    }

    async function poll(): Promise<void> {
      sent += 1;
      const state = await ask().catch(ignoreFailure);
      answered += 1;
      if (state?.reportStatus === 'COMPLETE' || state?.reportStatus === 'FAIL') end(state);
      else if (answered === mostPolls) end('expired');
    }
  });
}
