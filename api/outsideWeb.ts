/** Reads from sites that are not the service's: they learn nothing of the user, and cannot hold the app up. */

interface OutsideCall {
  /** About how much is read of a longer text. */
  maxBytes?: number;
  /** In milliseconds, for the whole answer. */
  timeLimit?: number;
  /** Headers that the site itself requires. */
  headers?: Record<string, string>;
}

async function readUpTo(response: Response, maxBytes: number): Promise<string> {
  const reader = response.body?.getReader();
  if (!reader) return response.text();
  const decoder = new TextDecoder();
  let text = '';
  for (let size = 0; size < maxBytes;) {
    const { done, value } = await reader.read();
    if (done) break;
    size += value.length;
    text += decoder.decode(value, { stream: true });
  }
  return text;
}

/** The text at an address. Rejects without an alert. */
export async function fetchOutsideText(address: string, options: OutsideCall = {}): Promise<string> {
  const { maxBytes = Infinity, timeLimit = 3000, ...settings } = options;
  const call = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The site did not answer in time')), timeLimit);
  });
  async function read(): Promise<string> {
    const response = await fetch(address, { ...settings, credentials: 'omit', signal: call.signal });
    if (!response.ok) throw new Error(`The site answered ${response.status}`);
    return readUpTo(response, maxBytes);
  }
  try {
    return await Promise.race([read(), tooLate]);
  } finally {
    clearTimeout(timer);
    call.abort();
  }
}
