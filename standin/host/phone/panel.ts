/*
 * Builds a panel of select lists from `phoneSwitches`. Choosing an entry merges its members into
 * the phone inside the frame, and the rest of that phone stays as it was.
 */
import { phoneSwitches } from './phone';
import type { PhoneSwitch } from './phoneSwitch';

function switchRow({ label, choices }: PhoneSwitch, frame: HTMLIFrameElement): HTMLElement {
  const list = document.createElement('select');
  list.style.font = 'inherit';
  list.append(...Object.keys(choices).map((choice) => new Option(choice)));
  // The phone is looked up at the time of the change, because the framed page makes its own `host`
  // once it loads. Assigning into the existing object also runs the orientation setter.
  list.addEventListener('change', () => Object.assign(frame.contentWindow!.host.phone, choices[list.value]));
  const row = document.createElement('label');
  row.style.cssText = 'display:grid;margin-top:8px';
  row.append(label, list);
  return row;
}

/** On a wide screen a person sets the played phone beside its frame. */
export function showPhonePanel(): void {
  // The frame comes from `showPhone`, which has to run first. Inside the frame there is no such
  // element, so no panel appears there.
  const frame = document.querySelector<HTMLIFrameElement>('iframe[title="Phone"]');
  if (!frame) return;
  const panel = document.createElement('details');
  panel.open = window.innerWidth >= 1280;
  panel.style.cssText =
    'position:fixed;top:12px;right:12px;width:170px;max-height:90vh;overflow:auto;padding:10px 12px;border-radius:8px;background:#fff;color:#171e26;font:13px/20px system-ui,sans-serif';
  const title = document.createElement('summary');
  title.textContent = 'The played phone';
  panel.append(title, ...phoneSwitches.map((phoneSwitch) => switchRow(phoneSwitch, frame)));
  document.body.append(panel);
}
