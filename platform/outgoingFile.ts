import { safeFileName } from './fileName';

/** A file of the app on its way to another app. */
export interface OutgoingFile {
  /** A `file://` address on phones, a `blob:` address in browsers. */
  uri: string;
  /** What the receiver sees, with its ending. */
  fileName: string;
}

/** Names are made from what people have typed: none may lead into another folder. */
export const plainFileName = (name: string): string => safeFileName(name) ?? 'file';
