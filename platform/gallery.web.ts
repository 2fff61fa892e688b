/** A browser has no gallery: the picture goes to the downloads. */
export async function savePicture(address: string, name: string): Promise<boolean> {
  const reply = await fetch(address);
  if (reply.status !== 200) return false;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = name;
  link.click();
  // The download has its own hold on the picture as soon as it has begun.
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
  return true;
}
