/** Makes a programming error known without ending the app: the browser's console shows it, and a journey fails on it. */
export function reportFault(error: Error): void {
  void Promise.reject(error);
}
