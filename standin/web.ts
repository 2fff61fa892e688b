/** The web around the app: what the pages and services of others would answer. */
import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';

const files: Record<string, string> = {
  '/postcode.js': 'text/javascript;charset=UTF-8',
  '/resume.pdf': 'application/pdf',
  '/shop.jpg': 'image/jpeg',
};

/** Any other address gives a page that says which one it is. */
function page(path: string): string {
  const name = path.replace(/[^\w/-]/g, '');
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${name}</title>
<style>body { margin: 0; padding: 32px 24px; font: 16px/24px sans-serif; color: #171e26; } p { color: #5e6977; }</style>
</head>
<body><h1>Kelvo</h1><p>${name}</p></body>
</html>`;
}

export function answerWeb(path: string, response: ServerResponse): void {
  const type = Object.hasOwn(files, path) ? files[path] : undefined;
  response.writeHead(200, { 'content-type': type ?? 'text/html;charset=UTF-8' });
  response.end(type ? readFileSync(join(__dirname, 'web', path)) : page(path));
}
