import { isRecord } from '../util/isRecord';

type Least<Data> = { [Field in keyof Data]?: Data[Field] | Partial<Data[Field]> };

/** Gives a record the fields that the club has left out, in the records within it, too. */
export const fillGaps = <Data extends object>(record: Data, least: Least<Data>): Data => {
  const filled = { ...record } as Record<string, unknown>;
  for (const [name, value] of Object.entries(least)) {
    const known = filled[name];
    filled[name] = isRecord(known) && isRecord(value) ? { ...value, ...known } : (known ?? value);
  }
  return filled as Data; // the record itself, and more
};

/** The same for the records of a list. Those that lack what nobody can make up are left out: the others stay. */
export const fillList = async <Item extends object>(
  list: Promise<Item[]>,
  least: Least<Item>,
  ...needed: (keyof Item)[]
) => (await list).filter((item) => needed.every((name) => item[name])).map((item) => fillGaps(item, least));

/** Something of the club's whose name is not known. */
export const nameless = { id: 0, name: '-' };
