/** Decimals stay as they are. */
export function numberWithCommas(value: number | string): string {
  const [whole = '', ...decimals] = String(value).split('.');
  // A comma goes where groups of three digits remain: 1234567 becomes 1,234,567. \B keeps it off
  // the front.
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...decimals].join('.');
}

export function ellipsis(text: string, length: number): string {
  return text.length > length ? `${text.slice(0, length)}...` : text;
}
