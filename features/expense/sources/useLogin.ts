import { useState } from 'react';

interface Typed {
  id: string;
  password: string;
}

const isWhole = ({ id, password }: Typed) => id !== '' && password !== '';

export type Login = ReturnType<typeof useLogin>;

/**
 * An id and a password while they are typed. They live here alone: never in a scene's properties, a log or any storage.
 */
export function useLogin() {
  const [typed, setTyped] = useState<Typed>({ id: '', password: '' });
  const [errorText, setErrorText] = useState('');

  /** The error text goes at the first change that leaves both fields filled. */
  function change(field: Partial<Typed>): void {
    setTyped((before) => ({ ...before, ...field }));
    if (isWhole({ ...typed, ...field })) setErrorText('');
  }

  return { ...typed, isWhole: isWhole(typed), errorText, setErrorText, change };
}
