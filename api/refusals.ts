/**
 * A failed call rejects with a text for the user, which does not say whether the server refused or whether nobody knows
 * what it did. The record that the call sent tells: one that the server has refused is noted here.
 */
const refused = new WeakSet<object>();

export function noteRefusal(sent: unknown): void {
  if (typeof sent === 'object' && sent !== null) refused.add(sent);
}

export const isRefused = (sent: object) => refused.has(sent);
