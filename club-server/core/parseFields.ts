import type { Instant, Period } from '@/foundation/models/records';
import { throwFieldError } from './httpErrors';
import { toInstant } from './time';

/** Converts the value of a request's field to the type that the route needs, or throws a field error. */
type Parser<Value> = (value: unknown, field: string) => Value;
type Shape = Record<string, Parser<unknown>>;
type Shaped<S extends Shape> = { [Key in keyof S]: ReturnType<S[Key]> };

const isMissing = (value: unknown) => value === undefined || value === null;

export const text: Parser<string> = (value, field) => {
  if (isMissing(value)) throwFieldError(field, 'FIELD_MANDATORY');
  return typeof value === 'string' ? value : throwFieldError(field, 'FIELD_INVALID_TYPE');
};

/** Also accepts a number as text, because queries contain only text. */
export const number: Parser<number> = (value, field) => {
  if (isMissing(value) || value === '') throwFieldError(field, 'FIELD_MANDATORY');
  const parsed = typeof value === 'string' ? Number(value) : value;
  return typeof parsed === 'number' && Number.isFinite(parsed) ? parsed : throwFieldError(field, 'FIELD_INVALID_TYPE');
};

/** Accepts only whole numbers from 1. */
export const count: Parser<number> = (value, field) => {
  const parsed = number(value, field);
  return Number.isInteger(parsed) && parsed > 0 ? parsed : throwFieldError(field, 'FIELD_INVALID_TYPE');
};

/** Also accepts "true" and "false", because queries contain only text. */
export const flag: Parser<boolean> = (value, field) => {
  if (isMissing(value)) throwFieldError(field, 'FIELD_MANDATORY');
  if (value === true || value === 'true') return true;
  return value === false || value === 'false' ? false : throwFieldError(field, 'FIELD_INVALID_TYPE');
};

/** Accepts a date and time in any format that `Date` can parse, and converts it to UTC, so that instants can be
 * compared as strings. */
export const instant: Parser<Instant> = (value, field) => {
  const time = Date.parse(text(value, field));
  return Number.isNaN(time) ? throwFieldError(field, 'DATE_INVALID') : toInstant(time);
};

export const anything: Parser<unknown> = (value) => value;

export const optional =
  <Value>(parser: Parser<Value>): Parser<Value | undefined> =>
  (value, field) =>
    isMissing(value) ? undefined : parser(value, field);

export const listOf =
  <Value>(parser: Parser<Value>): Parser<Value[]> =>
  (value, field) => {
    if (isMissing(value)) throwFieldError(field, 'FIELD_MANDATORY');
    if (!Array.isArray(value)) throwFieldError(field, 'FIELD_INVALID_TYPE');
    return value.map((entry: unknown) => parser(entry, field));
  };

export const object =
  <S extends Shape>(shape: S): Parser<Shaped<S>> =>
  (value, field) => {
    if (isMissing(value)) throwFieldError(field, 'FIELD_MANDATORY');
    return typeof value === 'object' ? parseFields(value, shape) : throwFieldError(field, 'FIELD_INVALID_TYPE');
  };

/** Returns the fields of a body or query that `shape` names, each converted by its parser:
 * `parseFields(body, { order: number, coupon: optional(text) })`. */
export function parseFields<S extends Shape>(source: unknown, shape: S): Shaped<S> {
  const sentFields = new Map(Object.entries(source ?? {}));
  const parsedEntries = Object.entries(shape).map(([field, parser]) => [field, parser(sentFields.get(field), field)]);
  return Object.fromEntries(parsedEntries) as Shaped<S>; // each field has been converted by its parser
}

export function parsePeriod(query: unknown): Period {
  const parsedQuery = parseFields(query, { 'period.start': instant, 'period.end': instant });
  return { start: parsedQuery['period.start'], end: parsedQuery['period.end'] };
}
