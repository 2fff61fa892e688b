import { saveInBrowser } from './saveInBrowser';

/** A browser has no gallery: the picture goes to the downloads. */
export async function savePicture(address: string, name: string): Promise<boolean> {
  const reply = await fetch(address);
  if (reply.status !== 200) return false;
  saveInBrowser(await reply.blob(), name);
  return true;
}
