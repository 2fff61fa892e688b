/**
 * Requests that the host leaves in the shared store before it brings the app back to the front. Each return's request
 * is offered to the open scenes from the top down, and the first that wants it has it alone.
 */
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { AuthService } from './storage/AuthService';

export interface HostRequest {
  /** Name of the screen the request is for. */
  scene: string;
  /** The flag that makes this kind of request valid, read from the shared store. */
  isSet: () => Promise<boolean>;
  /** The flag that is written "false" once the request has been taken. */
  consume: (value: string) => Promise<void>;
  act: () => void | Promise<void>;
}

type RequestReader = { current: readonly HostRequest[] };

/** Mounted scenes in the order in which they were opened: the last one is on top. */
const readers: RequestReader[] = [];
let isInBackground = false;
let lastRound: Promise<void> = Promise.resolve();

async function answerHost(): Promise<void> {
  const storage = AuthService.getInstance();
  const scene = await storage.getHostUpdateSceneInfo();
  if (!scene) return;
  for (const reader of [...readers].reverse()) {
    for (const request of reader.current) {
      if (request.scene !== scene || !(await request.isSet())) continue;
      await storage.setHostUpdateSceneInfo('');
      await request.consume('false');
      await request.act();
      return;
    }
  }
}

AppState.addEventListener('change', (state) => {
  const wasInBackground = isInBackground;
  isInBackground = state !== 'active';
  if (wasInBackground && !isInBackground) lastRound = lastRound.then(answerHost).catch(() => {});
});

/** Lets a scene answer requests of the host for as long as it is open. */
export function useHostRequests(requests: readonly HostRequest[]): void {
  const reader = useRef(requests);
  useEffect(() => {
    reader.current = requests;
  });
  useEffect(() => {
    readers.push(reader);
    return () => void readers.splice(readers.indexOf(reader), 1);
  }, []);
}
