import { createContext, useContext, useLayoutEffect, useState } from 'react';

/** What stands in a layer is drawn at the root, and so hears of a change of its owner's state one drawing late. */
export const IsInLayerContext = createContext(false);

/**
 * Until the owner of a text field in a layer has answered a key, the field shows what was typed. With the old text it
 * would be written over on phones, which breaks the Korean syllable that is being composed.
 */
export function useTypedText(value: string | undefined) {
  const isInLayer = useContext(IsInLayerContext);
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    // Drawn together with the owner's answer, which the layer hands up at this same moment.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setTyped(undefined);
  }, [typed]);
  return {
    shown: value === undefined ? undefined : (typed ?? value),
    isAnswered: typed === undefined,
    noteTyped: isInLayer ? setTyped : () => {},
  };
}
