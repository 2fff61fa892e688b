/** The page that runs the public postcode search, and what it reports. */
import { POSTCODE_SCRIPT_URL } from '#/core/configuration';

/** A Korean address that the user has picked. Fields the search leaves out are empty. */
export interface PostcodeSelection {
  /** Postal code. */
  zonecode: string;
  /** The address in the form in which it was picked: by road name or by parcel number. */
  address: string;
  roadAddress: string;
  jibunAddress: string;
  /** Province or metropolitan city. */
  sido: string;
  /** City, county or district. */
  sigungu: string;
  /** Legal district. */
  bname: string;
  buildingName: string;
  /** "Y" for a building in an apartment complex. */
  apartment: string;
}

const fields = [
  'zonecode',
  'address',
  'roadAddress',
  'jibunAddress',
  'sido',
  'sigungu',
  'bname',
  'buildingName',
  'apartment',
] as const satisfies readonly (keyof PostcodeSelection)[];

export interface PostcodeOptions {
  animation?: boolean;
  hideMapBtn?: boolean;
  maxSuggestItems?: number;
}

/** A value as a script reads it; a tag in a text cannot end the script. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/** `failureText` shows where the search cannot be loaded. */
export function postcodePage(options: PostcodeOptions, failureText: string): string {
  return `<!DOCTYPE html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
html, body { height: 100%; margin: 0; }
#search { width: 100%; min-height: 100%; height: 100%; }
.failure { padding: 24px; font: 14px/20px sans-serif; color: #5e6977; text-align: center; }
</style>
</head>
<body>
<div id="search"></div>
<script>
const place = document.getElementById('search');
const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };

function report(picked) {
  app.postMessage(JSON.stringify(Object.fromEntries(${literal(fields)}.map((name) => [name, picked[name]]))));
}

function embedSearch() {
  const size = { width: '100%', height: '100%' };
  new daum.Postcode({ ...${literal(options)}, ...size, oncomplete: report }).embed(place, { autoClose: false });
}

const script = document.createElement('script');
script.src = ${literal(`${POSTCODE_SCRIPT_URL}?autoload=false`)};
script.onload = () => daum.postcode.load(embedSearch);
script.onerror = () => {
  place.className = 'failure';
  place.textContent = ${literal(failureText)};
};
document.head.append(script);
</script>
</body>
</html>`;
}

/** What the page posted, or nothing when it is no address. */
export function readSelection(text: string): PostcodeSelection | undefined {
  let picked: unknown;
  try {
    picked = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (typeof picked !== 'object' || picked === null) return undefined;
  const given = picked as Record<string, unknown>;
  if (typeof given.zonecode !== 'string') return undefined;
  const entries = fields.map((name) => [name, typeof given[name] === 'string' ? given[name] : '']);
  return Object.fromEntries(entries) as PostcodeSelection;
}
