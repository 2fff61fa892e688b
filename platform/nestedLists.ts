/** Only the browser's version of the lists needs mending. */
export function mendNestedLists(): void {}
