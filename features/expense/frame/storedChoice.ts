/** What the server has stored, if it is one of the choices that the form offers. */
export const storedChoice = <Value>(choices: readonly { value: Value }[], stored: unknown) =>
  choices.find(({ value }) => value === stored)?.value;
