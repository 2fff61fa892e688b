/** Writes the first ten digits in a row as a business registration number, 123-45-67890; the rest stays as it is. */
export function bizNoFormatter<Value>(value: Value): Value | string {
  return typeof value === 'string' ? value.replace(/(\d{3})(\d{2})(\d{5})/, '$1-$2-$3') : value;
}
