import { useState } from 'react';
import { SUCCESS_TIMEOUT } from '#/core/configuration';

type Guard = <Values extends unknown[]>(action: (...values: Values) => unknown) => (...values: Values) => Promise<void>;

function createGuard(): Guard {
  let isHeld = false;
  return (action) =>
    async (...values) => {
      if (isHeld) return;
      isHeld = true;
      try {
        await action(...values);
      } finally {
        setTimeout(() => {
          isHeld = false;
        }, SUCCESS_TIMEOUT);
      }
    };
}

/**
 * One press, one action: `onPress={once(save)}`. Further presses are lost until the action has ended and a moment has
 * passed. Buttons that share a guard also block each other.
 */
export function usePressGuard(): Guard {
  const [once] = useState(createGuard);
  return once;
}
