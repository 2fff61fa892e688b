// Gives Jest its Node environment, after the `quickExit` module has run.
require('../testing/quickExit');

module.exports = require('jest-environment-node').TestEnvironment;
