import { createContext, useContext, useLayoutEffect, useState } from 'react';

/**
 * True inside a layer. Layers are drawn at the root, so a change of their owner's state reaches them one drawing late.
 */
export const IsInLayerContext = createContext(false);

/**
 * A text field in a layer shows what was typed until its owner has answered. Otherwise the old text would be written
 * back into a phone's field first, which breaks the Korean syllable that is being composed.
 */
export function useTypedText(value: string | undefined) {
  const isInLayer = useContext(IsInLayerContext);
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    // Drawn together with the owner's answer, which the layer passes to the root at this same moment.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setTyped(undefined);
  }, [typed]);
  return {
    shown: value === undefined ? undefined : (typed ?? value),
    isAnswered: typed === undefined,
    noteTyped: isInLayer ? setTyped : () => {},
  };
}
