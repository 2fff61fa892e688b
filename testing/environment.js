/* React Native's environment on the tests' clock, inside the sandbox and outside, where fake timers get their start. */
const { runInContext } = require('node:vm');
const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { clockScript } = require('./clock');

// Jest gives a worker half a second to end, and Node needs longer to take a large heap apart. This skips that, and only
// once nothing is left to wait for: a timer or connection that a test leaves behind is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = class ClockEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    runInContext(clockScript, this.getVmContext());
    // React notes where each element was made, by an error. With Jest's hundred frames that is a fifth of all drawing.
    this.global.Error.stackTraceLimit = 10;
  }
};
