interface Loading {
  /** Written by the build: see `embedding/quickStart.js`. */
  sharedChunkAddress?: string;
  /** What `import()` fetches a file with. It fetches each only once, and again after a failure. */
  __loadBundleAsync: (address: string) => Promise<void>;
}

/** Texts import nothing, and are needed before the first screen. */
const textFile = /\/(en|ko|ja|es|zh|id|th)-\w+\.js$/;

/** From now on the code that scenes share comes before the first file that may need it. */
export function loadSharedChunkWithScenes(): void {
  const loading = globalThis as unknown as Loading;
  const { sharedChunkAddress, __loadBundleAsync: load } = loading;
  if (!sharedChunkAddress) return;
  // One after the other: a module that runs without what it imports stays broken until the page is loaded again.
  loading.__loadBundleAsync = async (address) => {
    if (!textFile.test(address)) await load(sharedChunkAddress);
    await load(address);
  };
}
