/** What the played host draws itself: the phone around the app on a wide screen, and a card for each of its own screens. */

export function element(tag: string, style: string, text = ''): HTMLElement {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}

export function hostButton(text: string, onPress: () => void): HTMLElement {
  const style = 'padding:12px 20px;border:0;border-radius:8px;background:#007dff;color:#fff;font:inherit';
  const button = element('button', style, text);
  button.addEventListener('click', onPress);
  return button;
}

/** Covers the app until the user returns. `content` is what the screen lets a person do. Gives the way to take the card down. */
export function showHostScreen(title: string, detail: string, onReturn: () => void, content: Node[] = []): () => void {
  const cover = document.createElement('dialog');
  cover.setAttribute('aria-label', 'Host screen');
  cover.style.cssText =
    'border:0;margin:0;width:100vw;height:100vh;max-width:none;max-height:none;background:#171e26;color:#fff;font:16px/24px system-ui,"NanumGothic",sans-serif';
  const card = element(
    'div',
    'height:100%;display:flex;flex-direction:column;align-items:center;justify-content:center;gap:12px',
  );
  card.append(
    element('small', 'opacity:.6', 'Screen of the host app'),
    element('strong', 'font-size:20px', title),
    element('span', 'opacity:.8', detail),
    ...content,
    hostButton('Return to the app', onReturn),
  );
  cover.append(card);
  cover.addEventListener('cancel', (event) => event.preventDefault());
  document.body.append(cover);
  cover.showModal();
  return () => cover.remove();
}

/** On a wide screen the app runs in a frame of a phone's size, so that it measures what a phone would. */
export function showPhone(): void {
  const isWide = window.innerWidth > 600 && window.innerHeight > 500;
  if (!isWide || window.parent !== window || new URLSearchParams(location.search).has('wide')) return;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = 'Phone';
  frame.style.cssText = `width:390px;height:${Math.min(844, window.innerHeight - 40)}px;border:8px solid #171e26;border-radius:36px;background:#fff`;
  const page = element(
    'body',
    'height:100%;margin:0;display:flex;align-items:center;justify-content:center;background:#e4f1fe',
  );
  page.append(frame);
  // Without its root element the app does not start a second time out here.
  document.body = page;
}
