/** Only the browser's form of the lists needs mending. */
export function mendNestedLists(): void {}
