/*
 * The clock of all tests. Importing this sets `Date` to a fixed moment, or to the one that `TEST_NOW` names, and lets it
 * tick on from there: the played data is counted from today, and no test may depend on the day it is run on.
 */
const start = Date.parse(process.env.TEST_NOW || '2026-12-26T21:00+09:00');
if (Number.isNaN(start)) throw new Error('TEST_NOW must be a moment such as 2027-01-01T00:30+09:00');

/** As text, because it also runs in pages. Whatever does not ask for the present moment is left to the real `Date`. */
const shiftDate = `(shift) => {
  if (Date.shift !== undefined) return;
  const Real = Date;
  const now = () => Real.now() + shift;
  function Shifted(...parts) {
    if (!new.target) return new Real(now()).toString();
    if (new.target !== Shifted) return Reflect.construct(Real, parts.length > 0 ? parts : [now()], new.target);
    return parts.length > 0 ? new Real(...parts) : new Real(now());
  }
  Object.assign(Shifted, { prototype: Real.prototype, parse: Real.parse, UTC: Real.UTC, now, shift });
  Object.defineProperty(Shifted, 'name', { value: 'Date' });
  globalThis.Date = Real.prototype.constructor = Shifted;
}`;

/** Gives a page or one of Jest's sandboxes the same clock as this module's. */
const clockScript = `(${shiftDate})(${Date.shift ?? start - Date.now()})`;
new Function(clockScript)();

module.exports = { clockScript };
