/** Reads from sites that are not the service's: they learn nothing of the user, and cannot hold the app up. */

/** In milliseconds, for the whole answer. */
const timeLimit = 3000;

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

/** The text at an address; of a longer one, about the first `maxBytes`. Rejects without an alert. */
export async function fetchOutsideText(address: string, maxBytes = Infinity): Promise<string> {
  const call = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The site did not answer in time')), timeLimit);
  });
  async function read(): Promise<string> {
    const response = await fetch(address, { credentials: 'omit', signal: call.signal });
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
