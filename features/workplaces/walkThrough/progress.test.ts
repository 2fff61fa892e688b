/*
 * Checks which step comes next and whether it is the last.
 */
import { progressOf } from './progress';

// In the third row `null` and 0 count as open, and step 2 comes first because its key does.
test.each([
  [{ step1: false, step2: false }, 1, false],
  [{ step1: true, step2: false, step3: false, step4: false }, 2, true],
  [{ step2: null, step1: 0 }, 2, false],
  [{ done: false, step5: false, step1: false, step2: true }, 1, true],
])('with %j step %i is next', (status, minStep, isFinalStep) => {
  expect(progressOf(status)).toMatchObject({ minStep, isFinalStep, steps: { length: 2 } });
});

test('steps that the walkthrough does not lead through keep nothing open', () => {
  expect(progressOf({ step1: true, step2: true, step3: false, step4: false })).toBeUndefined();
});
