/** What lies on the screen: every open scene, and a closed one for as long as it can still be seen. */
import { Animated } from 'react-native';
import { observable } from './observable';
import { openScenes, type OpenScene } from './openScenes';
import { trackScene } from './tracking';

export interface Card {
  readonly scene: OpenScene;
  /** How far it is from its place: 0 there, 1 out of view. */
  readonly distance: Animated.Value;
  /** Sliding into or out of view; nothing for a card at rest. */
  readonly motion?: 'in' | 'out';
  readonly isClosed?: true;
}

/** Lowest first. */
export const cards = observable<readonly Card[]>(openScenes.get().map((scene) => createCard(scene, 0)));

function createCard(scene: OpenScene, distance: 0 | 1): Card {
  return { scene, distance: new Animated.Value(distance), motion: distance ? 'in' : undefined };
}

/**
 * When the scene below comes back, the closed one slides away from it. When another scene takes its place, that one
 * slides over it. Of several scenes closed at once only the top one could be seen: the others disappear at once.
 */
function layOut(): void {
  const scenes = openScenes.get();
  const top = scenes.at(-1)!;
  const before = cards.get();
  const formerTop = before.filter(({ isClosed }) => !isClosed).at(-1);
  const isReturn = before.some(({ scene }) => scene === top);

  const open = scenes.map(
    (scene) => before.find((card) => card.scene === scene) ?? createCard(scene, scene === top ? 1 : 0),
  );
  const closed = before
    .filter((card) => card.isClosed || (card === formerTop && !scenes.includes(card.scene)))
    .map((card): Card => ({ ...card, motion: isReturn ? 'out' : card.motion, isClosed: true }));
  cards.set(isReturn ? [...open, ...closed] : [...open.slice(0, -1), ...closed, ...open.slice(-1)]);
}

openScenes.subscribe(layOut);

/** A card's slide has ended: out of view, or over whatever it has replaced. */
export function settle(scene: OpenScene): void {
  const before = cards.get();
  const position = before.findIndex((card) => card.scene === scene);
  const isGone = before[position]?.motion === 'out';
  cards.set(
    isGone
      ? before.filter((card) => card.scene !== scene)
      : before
          .filter((card, index) => !card.isClosed || index >= position)
          .map((card) => (card.scene === scene ? { ...card, motion: undefined } : card)),
  );
  if (cards.get().every(({ motion }) => !motion)) trackScene('');
}

/** Ends all slides at once: the open scenes lie in their places, and no closed one is drawn. */
export function putCardsAtRest(): void {
  cards.set(openScenes.get().map((scene) => createCard(scene, 0)));
}
