/*
 * Runs the download code with a mocked `fetch` as the server, then looks at `phoneFiles` to see
 * which paths hold what. Before each test the files are cleared and the server answers 200 with a
 * short sound file; a test changes only the reply, name, folder or platform version it is about.
 * The download tests compare the whole of `phoneFiles`, so a leftover part file or copy fails them
 * just as a missing result does.
 */
import { Platform } from 'react-native';
import { phoneFiles } from '#/testing/phoneFiles';
import { downloadFile, downloadForUser } from './download';
import { safeFileName } from './fileName';
import { cacheFolder, reachableFolder } from './files';

const server = jest.fn<Promise<Response>, []>();
const reply = (status: number, type = 'audio/wav', body = 'RIFF') =>
  new Response(body, { status, headers: { 'Content-Type': type } });
const file = { address: 'https://files.example/1', folder: '/storage/Music/Calls', name: 'call.wav' };

beforeEach(() => {
  phoneFiles.clear();
  server.mockReset().mockImplementation(async () => reply(200));
  globalThis.fetch = server;
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['a b.m4a', 'a b.m4a'],
  ['../../etc/passwd', 'passwd'],
  ['C:\\calls\\a.m4a', 'a.m4a'],
  ['calls/', undefined],
  ['a/..', undefined],
  ['.', undefined],
  ['a\u0000.m4a', undefined],
  [null, undefined],
])('takes %j as the file name %j', (name, expected) => expect(safeFileName(name)).toBe(expected));

it('keeps the file in its folder whatever its name, and tells the progress where the length is known', async () => {
  const onProgress = jest.fn();
  expect(await downloadFile({ ...file, name: '../call.wav', onProgress })).toBe('/storage/Music/Calls/call.wav');
  expect([...phoneFiles]).toEqual([['/storage/Music/Calls/call.wav', 'RIFF']]);
  expect(onProgress).not.toHaveBeenCalled();
  server.mockResolvedValue(new Response('RIFFRIFF', { headers: { 'Content-Length': '64' } }));
  await downloadFile({ ...file, folder: reachableFolder(), name: 'report.xlsx', onProgress });
  expect(phoneFiles.get(`${reachableFolder()}/report.xlsx`)).toBe('RIFFRIFF');
  // 8 of 64 bytes are 12.5 percent, which rounds to 13.
  expect(onProgress.mock.calls).toEqual([[13]]);
});

it('keeps a file whose name has no ending, also in the folder where it was received', async () => {
  // Part file, copy and result all lie in the cache folder here, so their names must differ.
  expect(await downloadFile({ ...file, folder: cacheFolder(), name: 'offer' })).toBe(`${cacheFolder()}/offer`);
  expect([...phoneFiles]).toEqual([[`${cacheFolder()}/offer`, 'RIFF']]);
});

it.each([
  ['an error page', async () => reply(404, 'text/html')],
  ['a part of the file', async () => reply(206)],
  ['a refusal with status 200', async () => reply(200, 'application/json;charset=UTF-8', '{"return_code":403}')],
  ['nothing with status 200', async () => reply(200, 'application/json', '')],
  ['a broken connection', () => Promise.reject(new TypeError('interrupted'))],
])('leaves nothing behind after %s', async (_, answer) => {
  server.mockImplementation(answer);
  await expect(downloadFile(file)).rejects.not.toBeInstanceOf(TypeError);
  expect([...phoneFiles]).toEqual([]);
});

it('gives up a download that got stuck', async () => {
  jest.useFakeTimers();
  server.mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves: otherwise the rejection would come while
  // nothing handles it.
  const stuck = expect(downloadFile(file)).rejects.toThrow('broke off');
  // As long as the silence after which `receiveFile` cancels the transfer.
  await jest.advanceTimersByTimeAsync(60_000);
  await stuck;
  expect([...phoneFiles]).toEqual([]);
  jest.useRealTimers();
});

it('keeps a file that the server labels as the record it was asked for', async () => {
  // A JSON label on a `.wav` name is doubtful, so the content is read: `RIFF` does not parse as
  // JSON and thus is no refusal.
  server.mockResolvedValue(reply(200, 'application/json;charset=UTF-8'));
  await downloadFile(file);
  expect([...phoneFiles]).toEqual([['/storage/Music/Calls/call.wav', 'RIFF']]);
});

it('gives the user a document in the downloads when the folder takes only sound', async () => {
  await downloadForUser({ ...file, name: '견적서.pdf' });
  // Only the last part of the folder, `Calls`, is carried over into the downloads.
  expect([...phoneFiles]).toEqual([['/storage/Download/Calls/견적서.pdf', 'RIFF']]);
});

it('reports a file that an old Android does not take, and leaves no empty one', async () => {
  // One below the level from which `deliverFile` turns to the downloads, so the error of the first
  // copy reaches the caller.
  jest.replaceProperty(Platform, 'Version', 28);
  await expect(downloadForUser({ ...file, name: '견적서.pdf' })).rejects.toThrow('EPERM');
  expect([...phoneFiles]).toEqual([]);
});
