import type { LaunchProperties } from './browserHost';

/** On a phone the native host starts the registered root itself. */
export function launchRoot(_name: string, _prepare: (properties: LaunchProperties) => Promise<void>): void {}
