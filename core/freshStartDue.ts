/** Whether the app has to forget its scenes and data when it is in front again. `app/freshStart.ts` does it. */
let isDue = false;

/** Not at once: the workplace list would start its work in an app that is about to end. */
export function startAfreshNextTime(): void {
  isDue = true;
}

export function takeDueFreshStart(): boolean {
  const wasDue = isDue;
  isDue = false;
  return wasDue;
}
