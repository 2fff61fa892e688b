import { useLoad, type Load } from '#/ui/loading/useLoad';

/** What a screen of a run shows: the service's data, or in sample mode its sample, without a call or a veil. */
export function useStepLoad<Value>(isReal: boolean, request: () => Promise<Value>, sample: () => Value): Load<Value> {
  const load = useLoad(async () => (isReal ? request() : sample()));
  return { ...load, isLoading: isReal && load.isLoading };
}
