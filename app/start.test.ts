import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import type { Metafile } from 'esbuild';

/**
 * The app's own files that the entry imports at once, directly or through others, each with the file that imports it.
 */
function filesAtStart(form: string): Map<string, string> {
  const order = ['app/start.ts', '--bundle', '--packages=external', '--outfile=.cache/start.js', '--log-level=error'];
  const endings = ['.tsx', '.ts'].flatMap((ending) => [form + ending, ending]).sort((a, b) => b.length - a.length);
  const assets = ['png', 'gif', 'jpg', 'ttf'].map((ending) => `--loader:.${ending}=empty`);
  const report = join(__dirname, `../.cache/start${form}.json`);
  execFileSync(
    join(__dirname, '../node_modules/.bin/esbuild'),
    [...order, ...assets, `--resolve-extensions=${endings.join()}`, `--metafile=${report}`],
    { cwd: join(__dirname, '..') },
  );
  const { inputs } = jest.requireActual<Metafile>(report);
  const files = new Map([['app/start.ts', '']]);
  for (const file of files.keys()) {
    for (const { path, kind } of inputs[file]?.imports ?? []) {
      if (kind !== 'dynamic-import' && !files.has(path)) files.set(path, file);
    }
  }
  return files;
}

const firstScreen = /^features\/workplaces\/(mainStoreList\/|module|workplaceCreator)/;

test.each([
  ['phones', '.native', /^features\/|^ui\/(images|index)\.ts/],
  ['browsers', '.web', /^features\/|^ui\/(images|index)\.ts|^core\/texts\/\w+\.json/],
])('on %s the start imports no feature but the first screen, and nothing else that is large', (_name, form, large) => {
  const files = [...filesAtStart(form)];
  expect(files.map(([file]) => file)).toContain('app/router/AppRouter.tsx');
  const tooEarly = files.filter(([file]) => large.test(file) && !firstScreen.test(file));
  expect(tooEarly.map(([file, importer]) => `${file}, imported by ${importer}`)).toEqual([]);
});
