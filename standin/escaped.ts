/** What somebody has typed, as it may stand in a played page. */
export const escaped = (text: string | null | undefined) =>
  (text ?? '').replace(/[&<>"'{]/g, (sign) => `&#${sign.charCodeAt(0)};`);
