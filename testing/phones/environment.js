/* Runs the stand-ins beside the tests, out of reach of React Native's globals and the tests' fake timers. */
const { createServer } = require('node:http');
const { require: requireTypeScript } = require('tsx/cjs/api');
const PhoneEnvironment = require('../environment');

const { createStandin } = requireTypeScript('../../standin/server.ts', __filename);
const sqlite = require('sql.js')();

module.exports = class TourEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    const standin = createStandin();
    this.server = createServer((request, response) => standin(request, response, () => response.writeHead(404).end()));
    // Translating the app holds this thread for many seconds; an idle connection would be closed just as it is used again.
    this.server.keepAliveTimeout = 0;
    await new Promise((resolve) => this.server.listen(0, resolve));
    const address = `http://localhost:${this.server.address().port}`;
    this.global.outside = { address, fetch, sqlite: await sqlite };
  }

  async teardown() {
    this.server.closeAllConnections();
    this.server.close();
    await super.teardown();
  }
};
