/* Until Jest has timed the files it begins with the largest. Those of the tour are the smallest, and take longest. */
const Sequencer = require('@jest/test-sequencer').default;

const isTour = ({ path }) => path.endsWith('.tour.ts');

module.exports = class ToursFirst extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isTour(other) - isTour(one));
  }
};
