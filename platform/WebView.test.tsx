/*
 * Checks which addresses a page in the app may open, and that a page ended by the phone is opened
 * again. The tests render the component and call the handlers it gave to the library's view, as
 * the phone would, so no page is really loaded.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView, type WebPage } from './WebView';

const site: WebPage = { uri: 'https://site.test/help' };
const text: WebPage = { html: '<a href="https://other.test">' };
const search: WebPage = { html: '<script>', hasScripts: true, baseUrl: 'https://app.test' };

/**
 * What becomes of a request. iOS names the frame; Android leaves `isTopFrame` out, and asks about web pages only for
 * the top frame.
 */
function follow(page: WebPage, url: string, isTopFrame?: boolean) {
  // Spying again returns the same spy, so calls counted for earlier cases are cleared. It must
  // return a promise, as the component calls `catch` on the result.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebView page={page} />);
  const isLoaded = screen.root.findByType('WebView' as never).props.onShouldStartLoadWithRequest({ url, isTopFrame });
  return isLoaded ? 'loaded' : openURL.mock.calls.length > 0 ? 'handed to the phone' : 'refused';
}

// An undefined frame counts as the top one. So `tel:` from a site goes to the phone when undefined
// and is refused when false, and the postcode page loads only inside a frame.
test.each([
  [site, 'https://other.test/', true, 'loaded'],
  [site, 'tel:021234567', undefined, 'handed to the phone'],
  [site, 'tel:021234567', false, 'refused'],
  [site, 'intent://pay', undefined, 'refused'],
  [text, 'about:blank', true, 'loaded'],
  [text, 'https://other.test/', true, 'refused'],
  [text, 'https://other.test/', undefined, 'refused'],
  [text, 'tel:021234567', undefined, 'refused'],
  [search, 'https://app.test/', true, 'loaded'],
  [search, 'https://postcode.test/', false, 'loaded'],
  [search, 'https://postcode.test/', true, 'refused'],
])('from %j to %s (top frame: %s): %s', (page, url, isTopFrame, outcome) => {
  expect(follow(page, url, isTopFrame)).toBe(outcome);
});

test('Android gives no link a hidden window of its own, where nothing would check it', () => {
  render(<WebView page={text} />);
  expect(screen.root.findByType('WebView' as never).props.setSupportMultipleWindows).toBe(false);
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a page that the phone has ended opens anew (%s)',
  (end) => {
    render(<WebView page={site} />);
    // Looked up anew each time, since a new key makes React replace the view.
    const view = () => screen.root.findByType('WebView' as never);
    const first = view();
    const tell = first.props[end] as () => void;
    act(() => tell());
    const second = view();
    expect(second).not.toBe(first);
    // iOS may tell once more when the old view is taken away.
    act(() => tell());
    // The old handler still holds the count of its own rendering, 1, so it sets 2 a second time
    // and nothing changes.
    expect(view()).toBe(second);
  },
);
