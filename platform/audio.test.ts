/*
 * Plays the part of expo-audio's player to test audio.ts: `player` is the one object handed out,
 * and `tell` becomes the status listener that audio.ts registers on it. Nothing is reported until
 * a test calls `tell`.
 */
import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio';
import { pauseAudio, seekAudio, setPlaybackListener, startAudio, stopAudio } from './audio';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: async () => {} }));

let tell: (status: Partial<AudioStatus>) => void;
const player = {
  isLoaded: false,
  replace: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  seekTo: jest.fn(async () => {}),
  addListener: (_: string, listener: typeof tell) => (tell = listener),
};
jest.mocked(createAudioPlayer).mockReturnValue(player as unknown as AudioPlayer);

beforeEach(async () => {
  // The module's state outlives a test. Stopping forgets the address, so the next start loads its
  // file anew and drops a position still awaited.
  await stopAudio();
  player.replace.mockClear();
});

it('goes on after a pause and begins anew after a stop', async () => {
  await startAudio('file:///a');
  await pauseAudio();
  await startAudio('file:///a');
  expect(player.replace).toHaveBeenCalledTimes(1);
  await stopAudio();
  await startAudio('file:///a');
  expect(player.replace).toHaveBeenCalledTimes(2);
});

it('seeks once the file has been read, and counts in milliseconds', async () => {
  const listener = jest.fn();
  setPlaybackListener(listener);
  await startAudio('file:///a');
  await seekAudio(1500);
  expect(player.seekTo).not.toHaveBeenCalled();
  // Has to be set before the status is told: `seekAudio` reads the player's own flag, and would
  // otherwise only keep the position again.
  player.isLoaded = true;
  // This status sets off the awaited seek, 1500 / 1000 = 1.5 seconds, and is not passed on, so the
  // listener hears only the next one.
  tell({ isLoaded: true, currentTime: 0, duration: 9 });
  expect(player.seekTo).toHaveBeenCalledWith(1.5);
  tell({ isLoaded: true, currentTime: 1.5, duration: 9, didJustFinish: false });
  expect(listener.mock.calls).toEqual([[{ position: 1500, duration: 9000, isOver: false }]]);
});
