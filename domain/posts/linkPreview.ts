/** The card that a post shows of the page it links to. All of it is written by strangers, and is only ever text. */
import { fetchOutsideText } from '#/api/outsideWeb';
import { parseHtml } from '#/core/openGraph';
import { isWebAddress } from '#/platform/webAddress';

export interface LinkPreview {
  image?: string;
  title?: string;
  description?: string;
  /** Always http or https. */
  url: string;
  /** The short form of the link, as it can be found in the post's text. */
  urlText: string;
}

/** A page describes itself at its beginning: the rest of a huge one is not waited for. */
const maxPageBytes = 1_000_000;

export const fetchHtml = (link: string) => fetchOutsideText(link, { maxBytes: maxPageBytes });

export function convertURLText(link: string): string {
  return link.replace(/^https?:\/\/(www\.)?/i, '').replace(/\/$/, '');
}

/** Rejects when the link is no web address or its page cannot be read. */
export async function convertURLLink(link: string): Promise<LinkPreview> {
  if (!isWebAddress(link)) throw new TypeError('The link is no web address');
  const { image, title, description, url } = parseHtml(await fetchHtml(link));
  return {
    image: isWebAddress(image) ? image : undefined,
    title,
    description,
    url: isWebAddress(url) ? url : link,
    urlText: convertURLText(link),
  };
}

/** Never rejects: a page that cannot be read leaves the bare link, which can still be pressed. */
export async function previewOrLink(link: string | undefined): Promise<LinkPreview | undefined> {
  if (!isWebAddress(link)) return undefined;
  return convertURLLink(link).catch(() => ({ url: link, urlText: convertURLText(link) }));
}
