/**
 * Requests that the host leaves in the shared store before it brings the app back to the front. Each return's request
 * is offered to the open scenes from the top down, and the first that wants it has it alone.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { OwnSceneContext, type OwnScene } from './ownScene';
import { listenToReturn } from './returnToApp';
import { AuthService } from './storage/AuthService';

export interface HostRequest {
  /** Name of the screen the request is for. */
  scene: string;
  /** The flag that makes this kind of request valid, read from the shared store. Without one the name is enough. */
  isSet?: () => Promise<boolean>;
  /** The flag that is written "false" once the request has been taken. */
  consume?: (value: string) => Promise<void>;
  act: () => void | Promise<void>;
}

interface RequestReader {
  scene: OwnScene;
  getRequests: () => readonly HostRequest[];
}

let readers: RequestReader[] = [];
let lastRound: Promise<unknown> = Promise.resolve();

async function findRequest(scene: string): Promise<HostRequest | undefined> {
  const fromTheTop = [...readers].sort((one, other) => other.scene.number - one.scene.number);
  for (const request of fromTheTop.flatMap(({ getRequests }) => getRequests())) {
    if (request.scene === scene && (!request.isSet || (await request.isSet()))) return request;
  }
}

async function takeRequest(): Promise<HostRequest | undefined> {
  const storage = AuthService.getInstance();
  const scene = await storage.getHostUpdateSceneInfo();
  const request = scene ? await findRequest(scene) : undefined;
  if (!request) return;
  await storage.setHostUpdateSceneInfo('');
  await request.consume?.('false');
  return request;
}

listenToReturn(() => {
  const round = lastRound.then(takeRequest);
  lastRound = round;
  // What it does may take as long as the network, or fail: the next return does not wait for that.
  void round.then((request) => request?.act());
});

/** Lets a scene answer requests of the host for as long as it is open. */
export function useHostRequests(requests: readonly HostRequest[]): void {
  const scene = useContext(OwnSceneContext);
  const getRequests = useEffectEvent(() => requests);
  useEffect(() => {
    const reader: RequestReader = { scene, getRequests: () => getRequests() };
    readers = [...readers, reader];
    return () => {
      readers = readers.filter((other) => other !== reader);
    };
  }, [scene]);
}

/** The usual request: one of the host's screens has changed what the screen of this name shows. */
export function useHostUpdate(scene: string, act: HostRequest['act']): void {
  const { getHostUpdateFlag, setHostUpdateFlag } = AuthService.getInstance();
  useHostRequests([{ scene, isSet: getHostUpdateFlag, consume: setHostUpdateFlag, act }]);
}
