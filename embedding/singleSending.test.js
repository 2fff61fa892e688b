/**
 * Runs the real `SingleSending.java` on a desktop Java, against a local server that cuts
 * connections and redirects on purpose. The Java sources below take the place of Android and React
 * Native, and `Phone` makes the calls one by one and prints how each ended. The test then compares
 * two records: what the caller was told, and what reached the server.
 */
const { execFile, spawnSync } = require('node:child_process');
const { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { createServer } = require('node:http');
const { homedir, tmpdir } = require('node:os');
const path = require('node:path');
const { promisify } = require('node:util');

const libraries = [
  'com/squareup/okhttp3/okhttp/4.12.0/okhttp-4.12.0.jar',
  'com/squareup/okio/okio-jvm/3.6.0/okio-jvm-3.6.0.jar',
  'org/jetbrains/kotlin/kotlin-stdlib/1.9.10/kotlin-stdlib-1.9.10.jar',
].map((file) => path.join(homedir(), '.m2/repository', file));
/**
 * The compiler is asked for only when the libraries are there. Where `javac` is not installed,
 * `spawnSync` does not throw but gives a null status, so the test is skipped.
 */
const canCompile = libraries.every((file) => existsSync(file)) && spawnSync('javac', ['-version']).status === 0;

/** What `SingleSending` takes from Android and React Native, and a phone that makes one call after another. */
const sources = {
  'android/content/Context.java': 'package android.content; public class Context {}',
  'com/facebook/react/modules/network/OkHttpClientFactory.java': `package com.facebook.react.modules.network;
    public interface OkHttpClientFactory { okhttp3.OkHttpClient createNewNetworkModuleClient(); }`,
  'com/facebook/react/modules/network/OkHttpClientProvider.java': `package com.facebook.react.modules.network;
    import okhttp3.OkHttpClient;
    public class OkHttpClientProvider {
      private static OkHttpClientFactory factory;
      public static void setOkHttpClientFactory(OkHttpClientFactory given) { factory = given; }
      public static OkHttpClient createClient() { return factory.createNewNetworkModuleClient(); }
      public static OkHttpClient.Builder createClientBuilder() { return new OkHttpClient.Builder(); }
      public static OkHttpClient.Builder createClientBuilder(android.content.Context context) {
        return createClientBuilder().cache(new okhttp3.Cache(new java.io.File("cache"), 1000));
      }
    }`,
  'Phone.java': `import okhttp3.*;
    public class Phone {
      public static void main(String[] calls) throws Exception {
        com.kelvo.owner.kit.SingleSending.install(new android.content.Context());
        OkHttpClient client = com.facebook.react.modules.network.OkHttpClientProvider.createClient();
        for (int i = 1; i < calls.length; i++) {
          String[] call = calls[i].split(" ");
          RequestBody body = call[0].equals("POST") ? RequestBody.create("order", null) : null;
          Request request = new Request.Builder().url(calls[0] + call[1]).method(call[0], body).build();
          try (Response response = client.newCall(request).execute()) {
            System.out.println(calls[i] + ": " + response.code());
          } catch (java.io.IOException error) {
            System.out.println(calls[i] + ": failed");
          }
          if (call[1].equals("/last")) Thread.sleep(1000);
        }
        System.exit(0);
      }
    }`,
};

const lines = (text) => text.trim().split('\n');

(canCompile ? test : test.skip)(
  'on Android an order goes out once, and whoever sent it hears of a lost answer',
  async () => {
    // Both the record to be checked and the server's memory of which calls it has seen.
    const received = [];
    const server = createServer((request, response) => {
      const call = `${request.method} ${request.url}`;
      // Must be asked before the call is recorded, or no call would ever be the first. Method and
      // path count together, so `GET /lost` is cut off once although `POST /lost` was before.
      const isFirst = !received.includes(call);
      received.push(call);
      // The caller gets no answer at all, though the request has arrived. A second try of the same
      // call would be answered.
      if (request.url === '/lost' && isFirst) request.socket.destroy();
      else if (request.url === '/moved') response.writeHead(307, { location: '/here' }).end();
      else response.end('done', () => request.url === '/last' && request.socket.destroy());
    });
    // Port 0 lets the system choose a free one, which is known only once the server listens.
    await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
    const folder = mkdtempSync(path.join(tmpdir(), 'single-sending-'));
    try {
      for (const [name, source] of Object.entries(sources)) {
        mkdirSync(path.dirname(path.join(folder, name)), { recursive: true });
        writeFileSync(path.join(folder, name), source);
      }
      // The server lives in this same process. A synchronous run would block it, and `Phone` would
      // wait for answers that cannot come. A compiler or program that ends with an error rejects,
      // and so fails the test.
      const run = promisify(execFile);
      const classPath = [folder, ...libraries].join(path.delimiter);
      const files = [...Object.keys(sources), path.join(__dirname, 'SingleSending.java')];
      await run('javac', ['-d', folder, '-cp', classPath, ...files], { cwd: folder });
      // A connection breaks, another address is named, and the server ends a connection that nobody uses.
      const calls = ['GET /first', 'POST /lost', 'GET /first', 'GET /lost', 'POST /moved', 'GET /last', 'POST /next'];
      const address = `http://127.0.0.1:${server.address().port}`;
      const { stdout } = await run('java', ['-cp', classPath, 'Phone', address, ...calls], { cwd: folder });

      // `GET /lost` must end with 200, which takes a second try after the cut. `POST /lost` must
      // fail, since a silent second try would have brought 200.
      expect(lines(stdout)).toEqual(calls.map((call) => `${call}: ${call === 'POST /lost' ? 'failed' : 200}`));
      // Only orders are compared, since reading twice is allowed. `/here` is no repetition: a 307
      // sends the same method on to the new address. `/next` must arrive once although the
      // connection before it was closed.
      expect(received.filter((call) => call.startsWith('POST'))).toEqual([
        'POST /lost',
        'POST /moved',
        'POST /here',
        'POST /next',
      ]);
    } finally {
      server.close();
      rmSync(folder, { recursive: true });
    }
  },
);
