/** The app's one audio player. It plays one file at a time and counts in milliseconds. */
import { createAudioPlayer, setAudioModeAsync, type AudioPlayer, type AudioStatus } from 'expo-audio';

export interface PlaybackReport {
  position: number;
  /** 0 until the file has been read. */
  duration: number;
  /** The file has been played to its end, or cannot be played. */
  isOver: boolean;
}

export type PlaybackListener = (report: PlaybackReport) => void;

let player: AudioPlayer | undefined;
let source: string | undefined;
let listener: PlaybackListener | undefined;
/** Asked for before the file was read. */
let awaitedPosition: number | undefined;

function report({ currentTime, duration, didJustFinish, isLoaded, error }: AudioStatus): void {
  if (source === undefined) return;
  if (isLoaded && awaitedPosition !== undefined) return void seekAudio(awaitedPosition).catch(() => {});
  listener?.({ position: currentTime * 1000, duration: (duration || 0) * 1000, isOver: didJustFinish || !!error });
}

function createPlayer(): AudioPlayer {
  const created = createAudioPlayer(null, { updateInterval: 250 });
  created.addListener('playbackStatusUpdate', report);
  // Whoever presses play wants to hear it, also with the ringer switched off.
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  return created;
}

/** Goes on where the same file was paused; any other file begins at its start. */
export async function startAudio(address: string): Promise<void> {
  player ??= createPlayer();
  if (address !== source) {
    awaitedPosition = undefined;
    player.replace({ uri: address });
    source = address;
  }
  player.play();
}

export async function pauseAudio(): Promise<void> {
  player?.pause();
}

export async function stopAudio(): Promise<void> {
  source = undefined;
  player?.pause();
}

export async function seekAudio(position: number): Promise<void> {
  if (!player || source === undefined) throw new Error('Nothing is being played');
  awaitedPosition = player.isLoaded ? undefined : position;
  if (player.isLoaded) await player.seekTo(position / 1000);
}

/** Takes the place of the listener before. */
export function setPlaybackListener(next: PlaybackListener | undefined): void {
  listener = next;
}
