import { useState } from 'react';

interface Typed {
  id: string;
  password: string;
}

const isWhole = ({ id, password }: Typed) => id !== '' && password !== '';

export type Login = ReturnType<typeof useLogin>;

/** An id and a password while they are typed. They live here alone: never in a scene's properties, a log or a store. */
export function useLogin() {
  const [typed, setTyped] = useState<Typed>({ id: '', password: '' });
  const [errorText, setErrorText] = useState('');

  /** An error goes with the first change after which there is something to send again. */
  function change(field: Partial<Typed>): void {
    setTyped((before) => ({ ...before, ...field }));
    if (isWhole({ ...typed, ...field })) setErrorText('');
  }

  return { ...typed, isWhole: isWhole(typed), errorText, setErrorText, change };
}
