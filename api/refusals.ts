/**
 * A failed call rejects with a text for the user. The text does not say whether the server refused the call or whether
 * the answer was lost. So each refused call is noted here, by the very record that it sent.
 */
const refused = new WeakSet<object>();

export function noteRefusal(sent: unknown): void {
  if (typeof sent === 'object' && sent !== null) refused.add(sent);
}

export const isRefused = (sent: object) => refused.has(sent);
