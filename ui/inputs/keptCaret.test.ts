/*
 * Checks the pure calculation behind the caret on phones, with no field or event: an edit and the
 * shown text go in, a place comes out.
 */
import { keptCaret } from './keptCaret';

/** A bar stands for the caret. */
it.each([
  ['19|23,456 원', '1,923,456 원', '1,9|23,456 원'],
  ['|23,456 원', '23,456 원', '|23,456 원'],
  ['91|,876 원', '91,876 원', '91|,876 원'],
  ['123,4567| 원', '1,234,567 원', '1,234,567| 원'],
  ['1,234 |', '123 원', '123| 원'],
  ['₩ |', '', '|'],
  ['2|0,030 원', '20,030 원', '2|0,030 원'],
  ['1234.|', '1,234. 원', '1,234.| 원'],
  ['30|-23-45678', '302-34-5678', '30|2-34-5678'],
  ['309|1-23-45678', '309-12-34567', '309|-12-34567'],
  ['01.|0-1234', '010-1234', '01|0-1234'],
  ['한빛 |카페', '한빛카페', '한빛|카페'],
])('after %j has become %j the caret stands at %j', (edited, shown, expected) => {
  const caret = edited.indexOf('|');
  // Rows without a digit get the default keyboard, so there the text decides: "₩ " has no letter
  // and counts as a figure, while "한빛 카페" is measured from its end.
  const keyboardType = /\d/.test(edited) ? 'number-pad' : 'default';
  const place = keptCaret({ typed: edited.replace('|', ''), caret }, shown, keyboardType);
  expect(`${shown.slice(0, place)}|${shown.slice(place)}`).toBe(expected);
});
