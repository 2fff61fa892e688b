import type { ImageRequireSource } from 'react-native';

/** A phone takes a packaged picture in the density of its screen by itself. */
export const inScreenDensity = (resource: unknown) => resource as ImageRequireSource;
