/** The browser's own player: Expo's version for browsers does not tell when starting fails. */
import type { PlaybackListener, PlaybackReport } from './audio';

export type { PlaybackListener, PlaybackReport };

let player: HTMLAudioElement | undefined;
let source: string | undefined;
let listener: PlaybackListener | undefined;

function createPlayer(): HTMLAudioElement {
  const audio = new Audio();
  const report = () => {
    // Events can still arrive after a stop; they belong to no file and are dropped.
    if (source === undefined) return;
    // The duration is NaN until the browser has read the file's metadata, and Infinity for a
    // stream without an end. Both are reported as 0.
    const duration = Number.isFinite(audio.duration) ? audio.duration * 1000 : 0;
    listener?.({ position: audio.currentTime * 1000, duration, isOver: audio.ended || audio.error !== null });
  };
  for (const event of ['timeupdate', 'ended', 'error']) audio.addEventListener(event, report);
  return audio;
}

export async function startAudio(address: string): Promise<void> {
  player ??= createPlayer();
  // Setting `src` loads the file from its start, even for the same address, so a paused file is
  // left alone to go on where it was.
  if (address !== source) player.src = source = address;
  // Rejects when the browser cannot start playing, which tells the caller.
  await player.play();
}

export async function pauseAudio(): Promise<void> {
  player?.pause();
}

export async function stopAudio(): Promise<void> {
  // With the address forgotten, the next start sets `src` again and so begins at the start.
  source = undefined;
  player?.pause();
}

export async function seekAudio(position: number): Promise<void> {
  if (!player || source === undefined) throw new Error('Nothing is being played');
  player.currentTime = position / 1000;
}

export function setPlaybackListener(next: PlaybackListener | undefined): void {
  listener = next;
}
