import { useMemo } from 'react';
import type { Id } from './records';

/** Wraps a record from the server. The getters of the subclasses also work if the record or a field is missing. */
export class RecordModel<Data extends object> {
  protected readonly record: Partial<Data>;

  constructor(private readonly data: Data | null = null) {
    this.record = data ?? {};
  }

  isNull = () => this.data === null;
  isNotNull = () => this.data !== null;
  toData = () => this.data;
}

export class IdentifiedModel<Data extends Id> extends RecordModel<Data> {
  getId = () => this.record.id || 0;
}

type ModelClass<Data, Model> = new (record: Data | null) => Model;

/** Creates a hook that wraps a record in a model, and returns the same model as long as the record stays the same. */
export const createModelHook =
  <Data, Model>(Model: ModelClass<Data, Model>) =>
  (record: Data | null = null) =>
    useMemo(() => new Model(record), [record]);

/** Creates a hook that wraps each record of a list in a model, and returns the same models as long as the list stays
 * the same. */
export const createModelListHook =
  <Data, Model>(Model: ModelClass<Data, Model>) =>
  (records: Data[] | null = null) =>
    useMemo(() => (records ?? []).map((record) => new Model(record)), [records]);
