/** Recorded calls: each is fetched once, and then played from the phone. Failures end an attempt without a word. */
import type { Id } from '#/api/clients/endpoint';
import { ignoreFailure } from '#/core/failures';
import { pauseAudio, seekAudio, setPlaybackListener, startAudio, stopAudio } from '#/platform/audio';
import { downloadFile } from '#/platform/download';
import { safeFileName } from '#/platform/fileName';
import { fileAddress, fileExists } from '#/platform/files';
import type { SalesHistoryItem } from '../historyItem';
import { recordPath } from '../service/SalesService';
import { checkAOSRequiredPermissions, mayKeepRecordings, requestAOSRequiredPermissions } from './mediaPermissions';
import { recordingFolder, salesDownload } from './salesFiles';

type OnNumber = (value: number) => void;
type OnPlayingChange = (isPlaying: boolean) => void;

export function localFileName(fileName: unknown): string | undefined {
  const name = safeFileName(fileName);
  return name?.replaceAll(name.includes(' ') ? ' ' : '-', '_');
}

/** The paths of the recordings that are being fetched. */
const underWay = new Set<string>();

/** Settles when the recording was found or its download has begun. A recording that is under way is not asked for again. */
async function makePresent(
  { historyId, record }: SalesHistoryItem,
  storeId: Id,
  leadId: Id,
  onProgress: OnNumber,
  goOn: (path: string) => Promise<void> | void,
): Promise<void> {
  const name = localFileName(record?.fileName);
  if (!record || !name || !(await mayKeepRecordings())) return;
  const path = `${recordingFolder()}/${name}`;
  if (await fileExists(path).catch(() => false)) return goOn(path);
  const download = await salesDownload(recordPath(storeId, leadId, historyId, record.recordId), name);
  if (underWay.has(path)) return;

  underWay.add(path);
  void downloadFile({ ...download, onProgress })
    .finally(() => underWay.delete(path))
    .then(() => {
      onProgress(100);
      return goOn(path);
    })
    .catch(ignoreFailure);
}

/** Calls `onReady` once the recording is on the phone. It does not play it. */
export function playVoiceRecord(
  item: SalesHistoryItem,
  storeId: Id,
  leadId: Id,
  onReady: (item: SalesHistoryItem) => void,
  onProgress: OnNumber,
): Promise<void> {
  return makePresent(item, storeId, leadId, onProgress, () => onReady(item)).catch(ignoreFailure);
}

/** Counts the pauses and stops. What was asked for before the last of them, and comes late, must stay silent. */
let silences = 0;
/** The callback of whoever started the player last. */
let tellPlaying: OnPlayingChange | undefined;

export function playTrackPlay(
  item: SalesHistoryItem,
  storeId: Id,
  leadId: Id,
  onProgress: OnNumber,
  onPlayingChange: OnPlayingChange,
  onDuration: OnNumber,
  onPosition: OnNumber,
): Promise<void> {
  const askedAt = silences;
  const play = async (path: string) => {
    if (silences === askedAt) await playTrackPlayer(path, onPlayingChange, onDuration, onPosition);
  };
  return makePresent(item, storeId, leadId, onProgress, play).catch(ignoreFailure);
}

export async function playTrackPlayer(
  path: string,
  onPlayingChange: OnPlayingChange,
  onDuration: OnNumber,
  onPosition: OnNumber,
): Promise<void> {
  const askedAt = silences;
  try {
    const address = await fileAddress(path);
    if (silences !== askedAt) return;
    await startAudio(address);
  } catch (reason) {
    return ignoreFailure(reason);
  }
  if (silences !== askedAt) return;
  setPlaybackListener(({ position, duration, isOver }) => {
    // Until the file has been read the player reports 0 of 0, which is not its end.
    if (isOver || (duration > 0 && position >= duration)) {
      stopAudio().catch(ignoreFailure);
      onPlayingChange(false);
    } else if (duration > 0) {
      onDuration(duration);
      onPosition(position);
    }
  });
  tellPlaying = onPlayingChange;
  onPlayingChange(true);
}

export async function stopTrackPlayer(onPlayingChange: OnPlayingChange): Promise<void> {
  silences += 1;
  await pauseAudio();
  onPlayingChange(false);
}

export const seekToTrackPlayer = (position: number): Promise<void> => seekAudio(position);

export async function resetTrackPlayer(): Promise<void> {
  silences += 1;
  tellPlaying?.(false);
  tellPlaying = undefined;
  setPlaybackListener(undefined);
  await pauseAudio();
  await stopAudio();
}

export const VoiceRecordService = {
  checkAOSRequiredPermissions,
  requestAOSRequiredPermissions,
  playVoiceRecord,
  playTrackPlay,
  playTrackPlayer,
  stopTrackPlayer,
  seekToTrackPlayer,
  resetTrackPlayer,
};
