import { useBackKey } from '#/core/ownScene';
import { returnToOpener, type WayBack } from '../../sources/linkFlow';

/** For the steps after the client has been created: there is no going back to the first, which would create another. */
export function useLeavingFlow(wayBack: WayBack): () => boolean {
  const leave = () => {
    returnToOpener(wayBack);
    return true;
  };
  useBackKey(leave);
  return leave;
}
