import { textOf } from '#/core/serverValues';

const collator = new Intl.Collator();

/**
 * In the order of the language. Comparing by language is slow, and sorting by the bare characters first leaves it
 * little to do: within one script the two mostly agree.
 */
export function sortByName<Person extends { user_name: unknown }>(people: readonly Person[]): Person[] {
  return people
    .map((person) => ({ person, name: textOf(person.user_name) }))
    .sort((one, other) => (one.name < other.name ? -1 : Number(one.name > other.name)))
    .sort((one, other) => collator.compare(one.name, other.name))
    .map(({ person }) => person);
}
