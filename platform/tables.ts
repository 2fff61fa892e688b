/** What the two versions of `database` have in common: tables of typed fields, each with the key `id`. */
interface FieldTypes {
  integer: number;
  real: number;
  text: string;
  boolean: boolean;
}

export type FieldType = keyof FieldTypes;
export type FieldValue = FieldTypes[FieldType];

/** The fields of each table beside `id`. All of them are required. */
export type Schema = Record<string, Record<string, FieldType>>;

export type Fields<Table extends Schema[string]> = { -readonly [Name in keyof Table]: FieldTypes[Table[Name]] };
export type Row<Table extends Schema[string]> = Fields<Table> & { id: number };

/** From its start, and up to but without its end; either may be left open. */
export interface Range {
  from?: number;
  before?: number;
}

/** All conditions must hold. */
export type Where<Found> = { [Name in keyof Found]?: Found[Name] | (Found[Name] extends number ? Range : never) };

/** Rows are copies, in the order of their ids. */
export interface Table<Found> {
  select(where?: Where<Found>): Found[];
  count(where?: Where<Found>): number;
  /** The lowest and the highest value of a numeric field; nothing without rows. */
  extent(field: keyof Found & string, where?: Where<Found>): { min: number; max: number } | undefined;
  /** Gives the row the id after the table's highest. */
  add(fields: Omit<Found, 'id'>): Found;
  update(id: number, fields: Omit<Found, 'id'>): void;
  remove(where: Where<Found>): void;
}

export type Tables<Layout extends Schema> = { [Name in keyof Layout]: Table<Row<Layout[Name]>> };

/** Every member throws when the database fails. */
export interface Database<Layout extends Schema> {
  tables: Tables<Layout>;
  /** Keeps all that `work` changes or, when it throws, nothing. Changes are made in here only, one write at a time. */
  write<Result>(work: () => Result): Result;
  close(): void;
}

export type AnyRow = Record<string, FieldValue> & { id: number };
export type Conditions = Record<string, FieldValue | Range | undefined>;

const fits: Record<FieldType, (value: unknown) => boolean> = {
  integer: Number.isSafeInteger,
  real: Number.isFinite,
  text: (value) => typeof value === 'string',
  boolean: (value) => typeof value === 'boolean',
};

/** The values of a table's own fields. Throws when one is missing or of another type. */
export function checkedFields(types: Schema[string], given: object): Record<string, FieldValue> {
  const checked: Record<string, FieldValue> = {};
  for (const [name, type] of Object.entries(types)) {
    const value = (given as Record<string, unknown>)[name];
    if (!fits[type](value)) throw new Error(`${name} must be of the type ${type}`);
    checked[name] = value as FieldValue;
  }
  return checked;
}

/** A database's name becomes that of a file, so it must not be able to name a path. */
export function checkName(name: string): void {
  if (!/^[\w-]+$/.test(name)) throw new Error('This is no name for a database');
}

interface Backing {
  tableOf(name: string, types: Schema[string]): Table<AnyRow>;
  transaction(work: () => void): void;
  close(): void;
}

/** Makes a database of one version's tables, and adds the rules of `write`. */
export function databaseOn<Layout extends Schema>(schema: Layout, backing: Backing): Database<Layout> {
  let isWriting = false;

  function guarded(table: Table<AnyRow>): Table<AnyRow> {
    const writable = () => {
      if (!isWriting) throw new Error('A change needs a write');
      return table;
    };
    return {
      ...table,
      add: (fields) => writable().add(fields),
      update: (id, fields) => writable().update(id, fields),
      remove: (where) => writable().remove(where),
    };
  }

  function write<Result>(work: () => Result): Result {
    if (isWriting) throw new Error('A write is open already');
    isWriting = true;
    try {
      let result: Result;
      backing.transaction(() => void (result = work()));
      return result!;
    } finally {
      isWriting = false;
    }
  }

  const tables = Object.entries(schema).map(([name, types]) => [name, guarded(backing.tableOf(name, types))]);
  return { tables: Object.fromEntries(tables) as Tables<Layout>, write, close: backing.close };
}
