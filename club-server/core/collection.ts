import { refuse } from './httpErrors';

/** The records of one kind, by id, in the order in which they came. */
export class Collection<Kept extends { id: number }> {
  private records: Map<number, Kept>;
  private lastId: number;

  /** New records count on from the highest id, or from `lastId` where that is higher. */
  constructor(records: Kept[], lastId = 0) {
    this.records = new Map(records.map((record) => [record.id, record]));
    this.lastId = records.reduce((highest, { id }) => Math.max(highest, id), lastId);
  }

  all(): Kept[] {
    return [...this.records.values()];
  }

  where(isWanted: (record: Kept) => boolean): Kept[] {
    return this.all().filter(isWanted);
  }

  find(id: number | undefined): Kept | undefined {
    return id === undefined ? undefined : this.records.get(id);
  }

  /** An id that nobody has is refused. */
  get(id: number): Kept {
    return this.records.get(id) ?? refuse(404, 'ID_NOT_FOUND');
  }

  nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  /** `add({ id: orders.nextId(), … })` */
  add(record: Kept): Kept {
    this.records.set(record.id, record);
    this.lastId = Math.max(this.lastId, record.id);
    return record;
  }

  remove(id: number) {
    this.records.delete(id);
  }
}
