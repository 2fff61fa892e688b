/* React Native's environment on the tests' clock, inside the sandbox and outside, where fake timers get their start. */
const { runInContext } = require('node:vm');
const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { clockScript } = require('./clock');
require('./quickExit');

module.exports = class ClockEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    runInContext(clockScript, this.getVmContext());
    // React notes where each element was made, by an error. With Jest's hundred frames that slows all drawing.
    this.global.Error.stackTraceLimit = 10;
  }
};
