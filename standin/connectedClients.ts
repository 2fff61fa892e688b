/** For tests of the app's service clients against the played back ends, over a real connection. */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';
import { AuthService } from '#/core/storage/AuthService';
import { accounts } from './accounts';
import { standin } from './server';

/** Node's own: the one that tests find belongs to a phone. */
const send = runInThisContext('fetch') as typeof fetch;

export async function signIn(userId: string): Promise<void> {
  const account = accounts.find((known) => known.userId === userId)!;
  const storage = AuthService.getInstance();
  await storage.setToken(account.token);
  await storage.setUserId(account.userId);
  await storage.setSecret(account.secret);
}

const reset = () => fetch('http://localhost:8081/standin/reset', { method: 'POST' });

/** Each test of the file begins with fresh data, and the owner signed in. */
export function connectToBackEnds(): void {
  const server = createServer((request, response) => void standin(request, response, () => response.end()));
  // It shares the test's thread: after a long wait it would close a connection just as that is used again.
  server.keepAliveTimeout = 0;
  beforeAll(async () => {
    await new Promise<void>((resolve) => server.listen(0, resolve));
    const { port } = server.address() as AddressInfo;
    globalThis.fetch = (address, init) => send(String(address).replace(':8081', `:${port}`), init);
  });
  beforeEach(async () => {
    await signIn('1001');
    await reset();
  });
  afterAll(() => server.close());
}
