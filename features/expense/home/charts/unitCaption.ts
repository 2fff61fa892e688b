const units = ['원', '십원', '백원', '천원', '만원', '십만원', '백만원', '천만원', '일억원', '십억원', '백억원'];

/** The caption of an amount axis that counts in 10 to the power of the exponent; nothing where there is no word for it. */
export function ChartUnitCaption(exponent: number | undefined): string | undefined {
  const unit = exponent === undefined ? undefined : units[exponent];
  return unit && `단위: ${unit}`;
}
