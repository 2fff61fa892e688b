/*
 * Sends two paths that cannot be decoded to a real server: "*%" has no leading slash and gets 400,
 * "/%" goes on to `next`, which ends it with 200.
 */
import { createServer, request, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createStandin } from './server';

test.each([
  ['*%', 400],
  ['/%', 200],
])('a request for "%s" is answered, and does not end the server', async (path, status) => {
  const standin = createStandin();
  const server = createServer((call, response) => void standin(call, response, () => response.end()));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const reply = await new Promise<IncomingMessage>((resolve, reject) =>
    request({ port, path, agent: false }, resolve).on('error', reject).end(),
  );
  expect(reply.statusCode).toBe(status);
  // An unread reply would hold its connection, and the server could not finish closing.
  reply.resume();
  server.close();
});
