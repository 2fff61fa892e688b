/*
 * Pins how the browser variant picks a file: density 1.5 rounds up to 2, and 4 is capped at 3.
 */
import { inScreenDensity } from './pictureDensity.web';

it.each([
  [1, '/assets/icon.5f2c.png'],
  [1.5, '/assets/icon.5f2c@2x.png'],
  [4, '/assets/icon.5f2c@3x.png'],
])('a screen of density %s takes %s, always as the same picture', (density, uri) => {
  Object.defineProperty(window, 'devicePixelRatio', { value: density, configurable: true });
  const resource = { uri: '/assets/icon.5f2c.png', width: 24, height: 24 };
  expect(inScreenDensity(resource)).toEqual({ ...resource, uri });
  // Identity matters here: a fresh copy per call would pass toEqual but fail this.
  expect(inScreenDensity(resource)).toBe(inScreenDensity(resource));
});
