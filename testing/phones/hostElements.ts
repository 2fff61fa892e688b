/** Reads what React would hand to the phone's own views. */
import type { screen } from '@testing-library/react-native';

export type Element = (typeof screen)['root'];

const isHost = (element: Element) => typeof element.type === 'string';
const isCovered = ({ props }: Element) => props['aria-hidden'] === true || props.accessibilityElementsHidden === true;

/** In the order in which they are drawn. */
export function hostElements(element: Element, isSkipped: (one: Element) => boolean = () => false): Element[] {
  const found: Element[] = [];
  const visit = (one: Element | string) => {
    if (typeof one === 'string') return;
    if (isHost(one)) {
      if (isSkipped(one)) return;
      found.push(one);
    }
    one.children.forEach(visit);
  };
  visit(element);
  return found;
}

export const uncoveredElements = (root: Element) => hostElements(root, isCovered);

const contentOf = (element: Element | string): string =>
  typeof element === 'string' ? element : element.children.map(contentOf).join('');

/** What the element shows, and what a screen reader calls it. */
export function textsOf(element: Element): string[] {
  const { accessibilityLabel, 'aria-label': label, placeholder, value, content } = element.props;
  const own = String(element.type) === 'Text' ? contentOf(element) : undefined;
  return [own, accessibilityLabel, label, placeholder, value, content].filter((text) => typeof text === 'string');
}

/** Texts that components have given in the element's place count as its own. */
const looseTexts = (element: Element): string[] =>
  element.children.flatMap((child) => (typeof child === 'string' ? child : isHost(child) ? [] : looseTexts(child)));

/** What a browser forgives, and what ends the app on a phone. */
export function drawingFaults(root: Element): string[] {
  return hostElements(root).flatMap((element) => {
    const type = String(element.type);
    if (/^[a-z]/.test(type)) return `draws the browser's element <${type}>`;
    if (type === 'Text' || type === 'TextInput') return [];
    return looseTexts(element).map((text) => `draws "${text}" in a <${type}>, outside <Text>`);
  });
}
