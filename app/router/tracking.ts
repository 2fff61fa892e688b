/** Tells the state store which scene a step has just arrived at; nothing once its slide has ended. */
export function trackScene(_key: string): void {}
