/** The maker's blogs: each module's home shows the pictures of its own. */
import { fetchOutsideText } from '#/api/outsideWeb';
import { EXPENSE_BLOG_URL, MAKER_SITE_URL, SALES_BLOG_URL } from '#/core/configuration';
import { openScene } from '#/core/scenes';

export interface BlogItem {
  imageUrl: string;
  url: string;
}

interface FeedPost {
  yoast_head_json?: { og_image?: { url?: unknown }[]; og_url?: unknown };
}

const feedPath = '/wp-json/wp/v2/posts';

const feeds = {
  hr: `${MAKER_SITE_URL}${feedPath}?categories=525`,
  sales: `${SALES_BLOG_URL}${feedPath}`,
  expense: `${EXPENSE_BLOG_URL}${feedPath}?categories=72`,
};

export type Blog = keyof typeof feeds;

function itemOf({ yoast_head_json: head }: FeedPost): BlogItem {
  const imageUrl = head?.og_image?.[0]?.url;
  const url = head?.og_url;
  if (typeof imageUrl !== 'string' || typeof url !== 'string') throw new TypeError('The post cannot be shown');
  return { imageUrl, url };
}

/** Never rejects: a blog that fails, or takes more than three seconds, has no posts. */
export async function getBlogItemList(blog: Blog): Promise<BlogItem[]> {
  try {
    return (JSON.parse(await fetchOutsideText(feeds[blog])) as FeedPost[]).map(itemOf);
  } catch {
    return [];
  }
}

export const blogTitle = '본트렐 블로그';

export function onPressBlogItem(url: string): void {
  openScene('web', { uri: url, naviTitle: blogTitle });
}
