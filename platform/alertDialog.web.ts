/**
 * The browser's version of the alert: a modal dialog of the page. The browser draws it above everything else and makes
 * the rest of the page unreachable. Texts are set as text, never as markup.
 */
import type { AlertContent } from './alertDialog';

const styles = `
.app-alert { border: 0; border-radius: 12px; padding: 0; width: 280px; max-width: 86vw; font: 15px/22px "Apple SD Gothic Neo", sans-serif; color: #171e26; }
.app-alert::backdrop { background: rgba(0, 0, 0, 0.4); }
.app-alert h2 { margin: 0 0 6px; font-size: 17px; }
.app-alert p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; }
.app-alert div { padding: 22px 20px 18px; text-align: center; max-height: 60vh; overflow: auto; }
.app-alert footer { display: flex; border-top: 1px solid #d9e0e8; }
.app-alert button { flex: 1; min-height: 46px; border: 0; background: none; color: #007dff; font: inherit; font-weight: 600; cursor: pointer; }
.app-alert button + button { border-left: 1px solid #d9e0e8; }
.app-alert .stacked { flex-direction: column; }
.app-alert .stacked button + button { border-left: 0; border-top: 1px solid #d9e0e8; }
.app-alert button:focus-visible { outline: 2px solid #007dff; outline-offset: -4px; }`;

function addStylesOnce(): void {
  if (document.getElementById('app-alert-styles')) return;
  const element = document.createElement('style');
  element.id = 'app-alert-styles';
  element.textContent = styles;
  document.head.append(element);
}

function element(tag: string, text: string): HTMLElement {
  const created = document.createElement(tag);
  created.textContent = text;
  return created;
}

export function openAlertDialog({ title, message, buttons }: AlertContent): void {
  addStylesOnce();
  const dialog = document.createElement('dialog');
  dialog.className = 'app-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', [title, message].filter(Boolean).join(' '));

  const body = document.createElement('div');
  if (title) body.append(element('h2', title));
  body.append(element('p', message));

  let answered = false;
  const row = document.createElement('footer');
  // A third of the width is too little for words.
  if (buttons.length > 2) row.className = 'stacked';
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.addEventListener('click', () => {
      if (answered) return;
      answered = true;
      dialog.close();
      dialog.remove();
      onPress?.();
    });
    row.append(button);
  }

  dialog.append(body, row);
  dialog.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') event.preventDefault();
  });
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  // A phone's second press of Back closes a dialog whatever its page says: open it again.
  dialog.addEventListener('close', () => {
    if (!answered) dialog.showModal();
  });
  document.body.append(dialog);
  dialog.showModal();
}

export function dropAlertDialog(): void {
  document.querySelector('.app-alert')?.remove();
}
