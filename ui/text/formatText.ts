export function numberWithCommas(value: number | string): string {
  return String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');
}

export function ellipsis(text: string, length: number): string {
  return text.length > length ? `${text.slice(0, length)}...` : text;
}
