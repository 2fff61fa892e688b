/** The web around the app: what the pages and services of others would answer. */
import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { sitePage } from './sitePages';

const files: Record<string, string> = {
  '/postcode.js': 'text/javascript;charset=UTF-8',
  '/resume1.pdf': 'application/pdf',
  '/resume2.pdf': 'application/pdf',
  '/shop.jpg': 'image/jpeg',
};

export function answerWeb(path: string, response: ServerResponse): void {
  const type = Object.hasOwn(files, path) ? files[path] : undefined;
  response.writeHead(200, { 'content-type': type ?? 'text/html;charset=UTF-8' });
  response.end(type ? readFileSync(join(__dirname, 'web', path)) : sitePage(path));
}
