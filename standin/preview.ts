/** Serves the release web bundle inside the played host, with the played back ends beside it. */
import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { buildSync } from 'esbuild';
import { createStandin } from './server';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html;charset=UTF-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript;charset=UTF-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/**
 * Bundles in memory and synchronously, once for each preview, so a change to the host's code shows
 * only after a restart.
 */
function buildHost(): string {
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, 'host/page.ts')],
    bundle: true,
    write: false,
    format: 'iife',
  });
  return outputFiles[0]!.text;
}

/** A file with a digest in its name never changes. */
const cachingOf = (path: string) => (/[.-][0-9a-f]{32}[.@]/.test(path) ? 'max-age=31536000, immutable' : 'no-cache');

/** `tools` are further scripts that a page may ask for, by their paths. */
export function createPreview(bundle: string, tools: Record<string, string> = {}): Server {
  const folder = resolve(bundle);
  // The host's script is spread in last, so a tool with the same path cannot take its place.
  const scripts: Record<string, string> = { ...tools, '/standin/host.js': buildHost() };
  const standin = createStandin();
  // The script follows the root element directly, so that element exists when the script runs. The
  // bundle's page must contain exactly this text, or `replace` changes nothing.
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<div id="root"></div>',
    '<div id="root"></div><script src="/standin/host.js"></script>',
  );

  return createServer((request, response) => {
    const [pathname = ''] = request.url!.split('?');
    if (scripts[pathname]) {
      response.writeHead(200, { 'content-type': types['.js'] }).end(scripts[pathname]);
      return;
    }
    void standin(request, response, () => {
      // The dot makes the path relative: `/a/b.js` becomes `a/b.js` inside the folder. With the
      // separator in the comparison, a neighbour such as `bundle-old` does not count as inside
      // `bundle`.
      const file = resolve(folder, `.${decodeURIComponent(pathname)}`);
      const isFile = file.startsWith(folder + sep) && existsSync(file) && statSync(file).isFile();
      // A path without an extension is taken for a route of the app and gets the page, while a
      // missing `/x.png` gets 404.
      if (pathname === '/index.html' || !extname(pathname)) {
        response.writeHead(200, { 'content-type': types['.html'] }).end(page);
      } else if (isFile) {
        response.writeHead(200, {
          'content-type': types[extname(file)] ?? 'application/octet-stream',
          'cache-control': cachingOf(pathname),
        });
        createReadStream(file).pipe(response);
      } else {
        response.writeHead(404).end();
      }
    });
  });
}

if (require.main === module) {
  // Without a host name the server listens on all interfaces, which `LAN` asks for.
  createPreview(process.argv[2]!).listen(Number(process.env.PORT ?? 8081), process.env.LAN ? undefined : '127.0.0.1');
}
