interface NamedStaff {
  user_name: string;
  name_index: string;
}

/** Sorts staff by name, and gathers those that stand under one letter of an index. */
export function sortByStartLetter<Staff extends NamedStaff>(staff: readonly Staff[]): Staff[][] {
  const groups = new Map<string, Staff[]>();
  for (const person of [...staff].sort((one, other) => one.user_name.localeCompare(other.user_name))) {
    groups.set(person.name_index, [...(groups.get(person.name_index) ?? []), person]);
  }
  return [...groups.values()];
}
