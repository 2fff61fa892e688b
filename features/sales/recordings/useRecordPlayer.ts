/*
 * Keeps the play state, length and position of one recorded call and turns presses and seek bar
 * moves into calls of the recording service. The service answers through callbacks that set this
 * state, while a seek waits in a ref until playback has begun. Unmounting resets the player.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { numberOf } from '#/core/serverValues';
import type { SalesHistoryItem } from '../historyItem';
import { playTrackPlay, resetTrackPlayer, seekToTrackPlayer, stopTrackPlayer } from './VoiceRecordService';

/** The player shows no download. */
const showNoProgress = () => {};

export function useRecordPlayer(item: SalesHistoryItem, startsAtOnce: boolean) {
  const [isPlaying, setIsPlaying] = useState(false);
  // The entry gives seconds, so 65 becomes 65,000 ms, shown until the player reports its own
  // length.
  const [duration, setDuration] = useState(item.record ? numberOf(item.durationSecond) * 1000 : 0);
  const [currentPosition, setCurrentPosition] = useState(0);
  /** Where the user holds the seek bar or has let it go, until the player has been sent there. */
  const seek = useRef<{ target: number; isReleased: boolean }>(undefined);

  function hearPlaying(playing: boolean) {
    setIsPlaying(playing);
    // A target still under the user's finger is not sent yet.
    if (!playing || !seek.current?.isReleased) return;
    seekToTrackPlayer(seek.current.target).catch(ignoreFailure);
    seek.current = undefined;
  }

  function hearPosition(position: number) {
    // Reports during a pending seek would pull the bar away from its target.
    if (!seek.current) setCurrentPosition(position);
  }

  const play = () =>
    void playTrackPlay(item, item.storeId, item.leadId, showNoProgress, hearPlaying, setDuration, hearPosition);
  const pause = () => void stopTrackPlayer(setIsPlaying).catch(ignoreFailure);

  const begin = useEffectEvent(() => startsAtOnce && play());
  useEffect(() => {
    begin();
    return () => void resetTrackPlayer().catch(ignoreFailure);
  }, []);

  function onValueChange(target: number) {
    seek.current = { target, isReleased: false };
    setCurrentPosition(target);
  }

  function onValueChangeComplete(target: number) {
    seek.current = { target, isReleased: true };
    setCurrentPosition(target);
    // Playback is started anew, and hearPlaying then makes the jump.
    play();
  }

  return {
    isPlaying,
    duration,
    currentPosition,
    onPressPlay: isPlaying ? pause : play,
    onValueChange,
    onValueChangeComplete,
  };
}
