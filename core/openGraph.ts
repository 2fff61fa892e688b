/** What a web page says about itself for link previews, by name: `image`, `title`, `description`, `url` and others. */
export function parseHtml(page: string): Record<string, string> {
  const contents = new Map<string, string>();
  for (const text of page.split(/<meta/i).slice(1)) {
    const [tag = '', ...end] = text.split('>', 2);
    const name = /property=[\s"]*og:([^"]*)/.exec(tag)?.[1];
    const content = /content=[\s"]([^"]*)/.exec(tag)?.[1];
    if (end.length > 0 && name !== undefined && content !== undefined) contents.set(name, content);
  }
  return Object.fromEntries(contents);
}
