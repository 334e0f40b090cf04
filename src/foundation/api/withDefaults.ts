import { isRecord } from '../util/isRecord';

type Defaults<Data> = { [Field in keyof Data]?: Data[Field] | Partial<Data[Field]> };

/** Adds the fields that the server has left out, in the record itself and in the records directly inside it. */
export const withDefaults = <Data extends object>(record: Data, defaults: Defaults<Data>): Data => {
  const completeRecord = { ...record } as Record<string, unknown>;
  for (const [name, defaultValue] of Object.entries(defaults)) {
    const currentValue = completeRecord[name];
    completeRecord[name] =
      isRecord(currentValue) && isRecord(defaultValue)
        ? { ...defaultValue, ...currentValue }
        : (currentValue ?? defaultValue);
  }
  return completeRecord as Data; // it has all fields of `record`
};

/** Adds the defaults to each record of a list. Records without one of the `requiredFields` are left out. */
export const withListDefaults = async <Item extends object>(
  list: Promise<Item[]>,
  defaults: Defaults<Item>,
  ...requiredFields: (keyof Item)[]
) =>
  (await list).filter((item) => requiredFields.every((name) => item[name])).map((item) => withDefaults(item, defaults));

/** The default for a product, a class or an event that the server sent without a name. */
export const unnamedRecord = { id: 0, name: '-' };
