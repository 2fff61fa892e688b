import { downloadFile, downloadForUser } from './download';
import { safeFileName } from './fileName';

/** A phone's files, on which Android keeps the music folder for sound. */
const mockFiles = new Set<string>();
const mockServer = jest.fn();
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: { CacheDir: '/cache' },
      exists: async (path: string) => mockFiles.has(path),
      isDir: async () => true,
      unlink: async (path: string) => mockFiles.delete(path),
      async mv(from: string, to: string) {
        mockFiles.add(to);
        if (to.startsWith('/Music') && !to.endsWith('.wav')) throw new Error('EPERM');
        mockFiles.delete(from);
      },
    },
    MediaCollection: {
      copyToMediaStore: async ({ name, parentFolder }: Record<string, string>, collection: string) =>
        mockFiles.add(`/${collection}/${parentFolder}/${name}`),
    },
    config: ({ path }: { path: string }) => ({
      fetch: () => ({
        async progress(_options: object, report: (written: string, length: string) => void) {
          mockFiles.add(path);
          report('1', '8');
          report('5', '-1');
          const info: unknown = await mockServer();
          return { info: () => info };
        },
      }),
    }),
  },
}));

const reply = (status: number, type = 'audio/wav') => ({ status, headers: { 'Content-Type': type } });
const file = { address: 'https://files.example/1', folder: '/Music/Calls', name: 'call.wav' };

beforeEach(() => {
  mockFiles.clear();
  mockServer.mockReset().mockResolvedValue(reply(200));
});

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
  expect(await downloadFile({ ...file, name: '../call.wav', onProgress })).toBe('/Music/Calls/call.wav');
  expect([...mockFiles]).toEqual(['/Music/Calls/call.wav']);
  expect(onProgress.mock.calls).toEqual([[13]]);
});

it.each([
  ['an error page', async () => reply(404, 'text/html')],
  ['a part of the file', async () => reply(206)],
  ['a refusal with status 200', async () => reply(200, 'application/json;charset=UTF-8')],
  ['a broken connection', () => Promise.reject(new TypeError('interrupted'))],
])('leaves nothing behind after %s', async (_, answer) => {
  mockServer.mockImplementation(answer);
  await expect(downloadFile(file)).rejects.not.toBeInstanceOf(TypeError);
  expect([...mockFiles]).toEqual([]);
});

it('gives the user a document in the downloads when the folder takes only sound', async () => {
  await downloadForUser({ ...file, name: 'offer.pdf' });
  expect([...mockFiles]).toEqual(['/Download/Calls/offer.pdf']);
});
