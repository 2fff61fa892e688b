/*
 * Runs the phone's `savePicture` against a mocked server and media library, checking what is
 * fetched, what reaches the gallery, and that `phoneFiles` ends up empty after success and failure
 * alike.
 */
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { phoneFiles } from '#/testing/phoneFiles';
import { savePicture } from './gallery';

const save = () => savePicture('https://files.example/a%20상품.png', 'a 상품.png');
const server = jest.fn<Promise<Response>, [string]>();

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing mocks keeps their implementations, so a failing reply set by one test would otherwise
  // reach the next.
  server.mockImplementation(async () => new Response('PNG'));
  globalThis.fetch = server as typeof fetch;
});

// 29 lies below the limit of 30, so permission is asked for once; 30 skips the question.
test.each([
  [29, 1],
  [30, 0],
])('on API level %i a picture is saved after %i questions', async (level, questions) => {
  jest.replaceProperty(Platform, 'Version', level);
  expect(await save()).toBe(true);
  expect(server.mock.lastCall?.[0]).toBe('https://files.example/a%20%EC%83%81%ED%92%88.png');
  expect(Asset.create).toHaveBeenCalledWith('file:///cache/a%20%EC%83%81%ED%92%88.png');
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(questions);
  expect([...phoneFiles]).toEqual([]);
});

test.each([
  ['is refused', new Response('Not found', { status: 404 }), false],
  ['breaks off', { text: () => Promise.reject(new Error('broke off')) } as Response, undefined],
])('a picture that %s is not saved', async (_how, reply, outcome) => {
  server.mockResolvedValue(reply);
  // A refusal resolves to false; a broken transfer rejects, which becomes undefined here.
  expect(await save().catch(() => undefined)).toBe(outcome);
  expect(Asset.create).not.toHaveBeenCalled();
  expect([...phoneFiles]).toEqual([]);
});
