/** The scenes that no screen of the app opens, for a person to try: `/?scene=key` starts the app in one. */
import type { Plan } from '../tour/stop';

async function askTour<Reply>(body?: object): Promise<Reply> {
  const response = await fetch('/standin/tour', body && { method: 'POST', body: JSON.stringify(body) });
  return (await response.json()) as Reply;
}

async function until<Found>(find: () => Found | undefined | false): Promise<Found> {
  for (;;) {
    const found = find();
    if (found) return found;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

function cardOf(workplaceName: string): HTMLElement | undefined {
  const cards = [...document.querySelectorAll<HTMLElement>('#root [role=button]')];
  return cards.find((card) => [...card.querySelectorAll('div')].some((text) => text.textContent === workplaceName));
}

/** Enters the stop's workplace as the user would have, and opens its scene as the real host does. */
async function goTo(name: string, launch: URLSearchParams): Promise<void> {
  const { user, country, store, workplaceName, legs } = await askTour<Plan<string>>({ name });
  if (launch.get('user') !== user) {
    launch.set('user', user);
    launch.set('countryCodeOfAccount', country);
    return location.replace(`?${launch}`);
  }
  for (const [key, value] of Object.entries(store)) window.host.store.set(key, value);
  await until(() => window.host.scenes().length > 0);
  if (workplaceName) {
    (await until(() => cardOf(workplaceName))).click();
    await until(() => window.host.scenes().length > 1);
  }
  for (const { key, properties } of legs) {
    if (properties !== undefined && window.host.scenes().at(-1) !== key) window.host.openPlanned(key, properties);
  }
}

async function showList(launch: URLSearchParams): Promise<void> {
  const list = document.createElement('details');
  list.open = window.innerWidth >= 1024;
  list.style.cssText =
    'position:fixed;top:12px;left:12px;max-height:90vh;overflow:auto;padding:10px 12px;border-radius:8px;background:#fff;color:#171e26;font:13px/24px system-ui,sans-serif';
  list.append(Object.assign(document.createElement('summary'), { textContent: 'Scenes that only the host opens' }));
  for (const name of await askTour<string[]>()) {
    launch.set('scene', name);
    const link = Object.assign(document.createElement('a'), { href: `?${launch}`, textContent: name });
    link.style.display = 'block';
    list.append(link);
  }
  document.body.append(list);
}

/** The list stands beside the phone's frame. Without a frame there is no room for it. */
export function offerScenes(): void {
  const launch = new URLSearchParams(location.search);
  const wanted = launch.get('scene');
  if (document.querySelector('iframe[title="Phone"]')) void showList(launch);
  else if (wanted) void goTo(wanted, launch);
}
