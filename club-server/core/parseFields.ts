import type { Instant, Period } from '@/foundation/models/records';
import { refuseField } from './httpErrors';
import { toInstant } from './time';

/** Makes a sent value what the handler needs, or refuses the field. */
type Reader<Value> = (value: unknown, field: string) => Value;
type Shape = Record<string, Reader<unknown>>;
type Shaped<S extends Shape> = { [Key in keyof S]: ReturnType<S[Key]> };

const isMissing = (value: unknown) => value === undefined || value === null;

export const text: Reader<string> = (value, field) => {
  if (isMissing(value)) refuseField(field, 'FIELD_MANDATORY');
  return typeof value === 'string' ? value : refuseField(field, 'FIELD_INVALID_TYPE');
};

/** Also reads a number sent as text, as in a query. */
export const number: Reader<number> = (value, field) => {
  if (isMissing(value) || value === '') refuseField(field, 'FIELD_MANDATORY');
  const read = typeof value === 'string' ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : refuseField(field, 'FIELD_INVALID_TYPE');
};

/** How many there are of something: one at least. */
export const count: Reader<number> = (value, field) => {
  const read = number(value, field);
  return Number.isInteger(read) && read > 0 ? read : refuseField(field, 'FIELD_INVALID_TYPE');
};

/** Also reads yes and no sent as text, as in a query. */
export const flag: Reader<boolean> = (value, field) => {
  if (isMissing(value)) refuseField(field, 'FIELD_MANDATORY');
  if (value === true || value === 'true') return true;
  return value === false || value === 'false' ? false : refuseField(field, 'FIELD_INVALID_TYPE');
};

/** Reads any ISO form, and keeps the one that can be compared as text. */
export const instant: Reader<Instant> = (value, field) => {
  const time = Date.parse(text(value, field));
  return Number.isNaN(time) ? refuseField(field, 'DATE_INVALID') : toInstant(time);
};

export const anything: Reader<unknown> = (value) => value;

export const optional =
  <Value>(reader: Reader<Value>): Reader<Value | undefined> =>
  (value, field) =>
    isMissing(value) ? undefined : reader(value, field);

export const listOf =
  <Value>(reader: Reader<Value>): Reader<Value[]> =>
  (value, field) => {
    if (isMissing(value)) refuseField(field, 'FIELD_MANDATORY');
    if (!Array.isArray(value)) refuseField(field, 'FIELD_INVALID_TYPE');
    return value.map((entry: unknown) => reader(entry, field));
  };

export const shaped =
  <S extends Shape>(shape: S): Reader<Shaped<S>> =>
  (value, field) => {
    if (isMissing(value)) refuseField(field, 'FIELD_MANDATORY');
    return typeof value === 'object' ? read(value, shape) : refuseField(field, 'FIELD_INVALID_TYPE');
  };

/** Takes the named fields out of a body or a query: `read(body, { order: number, coupon: optional(text) })`. */
export function read<S extends Shape>(source: unknown, shape: S): Shaped<S> {
  const sent = new Map(Object.entries(source ?? {}));
  const taken = Object.entries(shape).map(([field, reader]) => [field, reader(sent.get(field), field)]);
  return Object.fromEntries(taken) as Shaped<S>; // each field went through its own reader
}

/** The period that a query asks for. */
export function readPeriod(query: unknown): Period {
  const asked = read(query, { 'period.start': instant, 'period.end': instant });
  return { start: asked['period.start'], end: asked['period.end'] };
}
