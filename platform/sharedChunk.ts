/** On a phone all code is in the package. */
export function loadSharedChunkWithScenes(): void {}
