import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getProfile } from '#/api/clients/user';
import { ignoreFailure } from '#/core/failures';
import { getReceiverName } from './order';

interface Prefill<Address> {
  /** Whether the check box is on before the profile has loaded. */
  isCheckedAtStart: boolean;
  takeName(name: string): void;
  loadAddress(): Promise<Address>;
  takeAddress(address: Address): void;
  clearAddress(): void;
  onAddressFailure?(): void;
}

/** Fills in the user's name and then the workplace's address. A check box removes that address and puts it back. */
export function usePrefill<Address>(form: Prefill<Address>) {
  const [sameAsStoreAddress, setSameAsStoreAddress] = useState(form.isCheckedAtStart);
  const [isLoading, setIsLoading] = useState(false);
  // An address that was asked for before the last press on the check box is no longer wanted.
  const presses = useRef(0);
  const firstFilling = useRef<Promise<void>>(undefined);

  function fillAddress(): Promise<void> {
    const turn = presses.current;
    setSameAsStoreAddress(true);
    return form.loadAddress().then(
      (address) => {
        if (turn === presses.current) form.takeAddress(address);
      },
      (reason: unknown) => {
        ignoreFailure(reason);
        if (turn === presses.current) form.onAddressFailure?.();
      },
    );
  }

  const fill = useEffectEvent(async () => {
    const { profileVO } = await getProfile();
    form.takeName(getReceiverName(profileVO?.first_name, profileVO?.last_name) ?? '');
    if (presses.current === 0) await fillAddress();
  });
  useEffect(() => {
    firstFilling.current = fill().catch(ignoreFailure);
  }, []);

  async function toggleCheckButton(): Promise<void> {
    presses.current += 1;
    if (sameAsStoreAddress) {
      setSameAsStoreAddress(false);
      return form.clearAddress();
    }
    setIsLoading(true);
    await fillAddress();
    setIsLoading(false);
  }

  return {
    sameAsStoreAddress,
    isLoading,
    toggleCheckButton,
    /** Settles once the form has been filled in for the first time, or that has failed. */
    untilFilled: async () => firstFilling.current,
  };
}
