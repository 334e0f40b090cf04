import { useMemo } from 'react';
import type { Id } from './records';

/** Answers questions about a record of the club, which may be missing or lack any of its fields. */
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

/** Makes the hook that keeps one model for as long as it is given the same record. */
export const memoizedModel =
  <Data, Model>(Model: ModelClass<Data, Model>) =>
  (record: Data | null = null) =>
    useMemo(() => new Model(record), [record]);

/** The same for all records of a list. */
export const memoizedModels =
  <Data, Model>(Model: ModelClass<Data, Model>) =>
  (records: Data[] | null = null) =>
    useMemo(() => (records ?? []).map((record) => new Model(record)), [records]);
