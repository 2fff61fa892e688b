/** Tells addresses that may be opened as a page from those that would run code or reach into the device. */

/** The scheme and host of a page's address, such as "https://example.com"; empty for anything but http and https. */
export function originOf(address: string | undefined): string {
  return (/^https?:\/\/[^/?#\\\s]+/i.exec(address ?? '')?.[0] ?? '').toLowerCase();
}

/** Addresses in posts and records are written by other people: only these may go into a web view. */
export function isWebAddress(address: string | undefined): address is string {
  return originOf(address) !== '';
}
