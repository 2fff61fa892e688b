/*
 * Checks how recordings are named, fetched and played, with audio, downloads, files and
 * permissions replaced by mocks. The service keeps its state in module variables, so the tests
 * share it, and a download left open in one would still count as under way in the next. Tests that
 * need a slow download hold it open with holdDownload and end it themselves.
 */
import { setPlaybackListener, startAudio, stopAudio } from '#/platform/audio';
import { downloadFile } from '#/platform/download';
import { fileExists, sharedFolder } from '#/platform/files';
import { hasPermission, requestPermission, systemVersion } from '#/platform/permissions';
import { settle } from '#/testing/scene';
import { toHistoryItem } from '../historyItem';
import { playTimeText } from './playTime';
import { localFileName, playTrackPlay, playVoiceRecord, resetTrackPlayer } from './VoiceRecordService';

jest.mock('#/platform/audio');
jest.mock('#/platform/download');
jest.mock('#/platform/files');
jest.mock('#/platform/permissions');

/**
 * The file name has a folder part and a space on purpose: it must arrive on the phone as a_b.wav.
 */
const item = toHistoryItem({ storeId: 3, leadId: 1, historyId: 2, record: { recordId: 4, fileName: '../a b.wav' } });
const [onReady, onProgress, onPlaying, onDuration, onPosition] = [
  jest.fn(),
  jest.fn(),
  jest.fn(),
  jest.fn(),
  jest.fn(),
];
const fetchRecording = () => playVoiceRecord(item, 3, 1, onReady, onProgress);
const play = () => playTrackPlay(item, 3, 1, onProgress, onPlaying, onDuration, onPosition);

/**
 * Makes the next download hang and returns a function that ends it: true resolves, false rejects.
 * It must be called before the recording is asked for, as it prepares one download only.
 */
function holdDownload() {
  let end = (_isWhole: boolean) => {};
  jest
    .mocked(downloadFile)
    .mockReturnValueOnce(
      new Promise((resolve, reject) => (end = (isWhole) => (isWhole ? resolve('') : reject(new Error())))),
    );
  return async (isWhole: boolean) => {
    end(isWhole);
    // Lets the service's own steps after the download run before the test looks at the mocks.
    await settle();
  };
}

// Clearing forgets the recorded calls but keeps the mocked answers, so answers that a test may
// have changed are set again here.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(sharedFolder).mockReturnValue('/storage');
  jest.mocked(fileExists).mockResolvedValue(false);
  jest.mocked(hasPermission).mockResolvedValue(true);
  jest.mocked(stopAudio).mockResolvedValue();
});

// Spaces win over hyphens: a name with a space keeps its hyphens, and hyphens are replaced only
// where there is no space. A name of dots alone leaves nothing to save under.
it.each([
  ['a b-c d.m4a', 'a_b-c_d.m4a'],
  ['a-b-c.m4a', 'a_b_c.m4a'],
  ['my calls/a-b.m4a', 'a_b.m4a'],
  ['..', undefined],
])('keeps %s as %s', (name, local) => expect(localFileName(name)).toBe(local));

it('writes play times in minutes and seconds', () => {
  // 65,400 ms is cut to 65 seconds, thus 01:05. Minutes are not carried over into hours, so
  // 6,000,000 ms gives 100:00.
  expect([0, 65_400, 6_000_000].map(playTimeText)).toEqual(['00:00', '01:05', '100:00']);
});

it.each([
  [33, ['readAudio', 'mediaLocation']],
  [30, ['mediaLocation', 'readStorage']],
  [29, ['mediaLocation', 'readStorage', 'writeStorage']],
])('asks on API level %i for %j, and does nothing without them', async (level, permissions) => {
  jest.mocked(systemVersion).mockReturnValue(level);
  jest.mocked(hasPermission).mockResolvedValue(false);
  jest.mocked(requestPermission).mockResolvedValue(false);
  await fetchRecording();
  expect(jest.mocked(requestPermission).mock.calls.flat()).toEqual(permissions);
  expect(downloadFile).not.toHaveBeenCalled();
});

it('fetches a recording although Android refuses the places of pictures', async () => {
  jest.mocked(systemVersion).mockReturnValue(34);
  jest.mocked(hasPermission).mockImplementation(async (permission) => permission !== 'mediaLocation');
  const end = holdDownload();
  // This settles once the download has begun, not when it is done, so the test can end it
  // afterwards.
  await fetchRecording();
  await end(true);
  expect(onReady.mock.calls).toEqual([[item]]);
});

it('ignores a press during the download, and tries again after one that failed', async () => {
  const endFirst = holdDownload();
  // Both calls find no file, but the second sees the path already marked as under way and gives
  // up. The failure then removes the mark, which is what lets the later attempt start.
  await Promise.all([fetchRecording(), fetchRecording()]);
  await endFirst(false);
  expect(downloadFile).toHaveBeenCalledTimes(1);
  expect(downloadFile).toHaveBeenCalledWith(
    expect.objectContaining({ folder: '/storage/Music/Quendrix', name: 'a_b.wav' }),
  );
  expect(onReady).not.toHaveBeenCalled();

  const endSecond = holdDownload();
  await fetchRecording();
  await endSecond(true);
  expect(onProgress).toHaveBeenLastCalledWith(100);
  expect(onReady.mock.calls).toEqual([[item]]);
});

it('stays silent when the player was closed during the download', async () => {
  const end = holdDownload();
  await play();
  // Resetting raises the count of silences, so the finished download finds a different count from
  // the one noted at the press.
  await resetTrackPlayer();
  await end(true);
  expect(startAudio).not.toHaveBeenCalled();
});

it('does not take the first report for the end', async () => {
  jest.mocked(fileExists).mockResolvedValue(true);
  await play();
  const report = jest.mocked(setPlaybackListener).mock.lastCall![0]!;
  report({ position: 0, duration: 0, isOver: false });
  report({ position: 500, duration: 900, isOver: false });
  expect(onPlaying.mock.calls).toEqual([[true]]);
  // A position that has reached the duration counts as the end even without isOver. That last
  // position is not passed on, so 500 remains the only one reported.
  report({ position: 900, duration: 900, isOver: false });
  expect(onPlaying).toHaveBeenLastCalledWith(false);
  expect(onPosition.mock.calls).toEqual([[500]]);
  expect(downloadFile).not.toHaveBeenCalled();
});
