import { throwHttpError } from './httpErrors';

/** Stores the records of one kind by their ids. */
export class Collection<Stored extends { id: number }> {
  private records: Map<number, Stored>;
  private lastId: number;

  /** `nextId` continues after the highest id in `records`, or after `lastId` if that is higher. */
  constructor(records: Stored[], lastId = 0) {
    this.records = new Map(records.map((record) => [record.id, record]));
    this.lastId = records.reduce((highest, { id }) => Math.max(highest, id), lastId);
  }

  all(): Stored[] {
    return [...this.records.values()];
  }

  where(matches: (record: Stored) => boolean): Stored[] {
    return this.all().filter(matches);
  }

  find(id: number | undefined): Stored | undefined {
    return id === undefined ? undefined : this.records.get(id);
  }

  /** Like `find`, but throws a 404 error if there is no record with this id. */
  get(id: number): Stored {
    return this.records.get(id) ?? throwHttpError(404, 'ID_NOT_FOUND');
  }

  nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  /** Adds a record, or replaces the record with the same id. For a new record, get the id from `nextId` first. */
  add(record: Stored): Stored {
    this.records.set(record.id, record);
    this.lastId = Math.max(this.lastId, record.id);
    return record;
  }

  remove(id: number) {
    this.records.delete(id);
  }
}
