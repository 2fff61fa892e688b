const lengthWithDashes = 12;

/** Puts the dashes into a registration number while it is typed: 123-45-67890. */
export function formatBusinessNumber(typed: string): string {
  const digits = typed.replace(/\D/g, '');
  if (digits.length < 4) return digits;
  if (digits.length < 6) return `${digits.slice(0, 3)}-${digits.slice(3)}`;
  return `${digits.slice(0, 3)}-${digits.slice(3, 5)}-${digits.slice(5)}`.slice(0, lengthWithDashes);
}

export const isWholeNumber = (formatted: string): boolean => formatted.length === lengthWithDashes;
