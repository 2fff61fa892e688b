/*
 * In a browser each scene's code is a file of its own. What two such files share, Expo puts into one more, which the page
 * loads before anything else: the start would grow with every scene. Here the page gets only that file's address in its
 * place, and `platform/sharedChunk.web.ts` fetches it with the first scene that is opened.
 */
function deferSharedChunk(artifacts) {
  const shared = artifacts.find(({ type, filename }) => type === 'js' && filename.includes('/__common-'));
  if (!shared) return artifacts;
  const address = `${process.env.EXPO_BASE_URL ?? ''}/${shared.filename}`;
  const pointer = {
    ...shared,
    filename: shared.filename.replace('/__common-', '/__common-address-'),
    source: `globalThis.sharedChunkAddress=${JSON.stringify(address)};`,
  };
  const later = { ...shared, metadata: { ...shared.metadata, isAsync: true } };
  // The page's scripts are put in the order of what they require.
  const afterPointer = (artifact) => {
    const requires = artifact.metadata.requires?.map((name) => (name === shared.filename ? pointer.filename : name));
    return { ...artifact, metadata: { ...artifact.metadata, requires } };
  };
  return [...artifacts.filter((artifact) => artifact !== shared).map(afterPointer), pointer, later];
}

/** Nearly all of the entry runs at the start. Told so, Chromium compiles it beside the page while it is still arriving. */
function hintAtEagerCompiling(artifact) {
  const isEntry = artifact.type === 'js' && artifact.filename.includes('/web/index-') && !artifact.metadata.isAsync;
  // The hint takes the first line. With a source map every line must stay where it is.
  if (!isEntry || artifact.source.includes('//# sourceMappingURL=')) return artifact;
  return { ...artifact, source: `//# allFunctionsCalledOnLoad\n${artifact.source}` };
}

/** Wraps Metro's serializer. Bundles for phones and for development are not split, and pass as they are. */
exports.withQuickStart = (serialize) =>
  Object.assign(async (...order) => {
    const result = await serialize(...order);
    return result?.artifacts
      ? { ...result, artifacts: deferSharedChunk(result.artifacts).map(hintAtEagerCompiling) }
      : result;
  }, serialize);
