import type { OwnDefinedParameter, OwnDefinedParameterType } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwFieldError } from '../core/httpErrors';
import { anything, number, parseFields } from '../core/parseFields';
import { isDay } from '../core/time';
import type { Answer } from '../records';

type ValueCheck = (value: unknown, question: OwnDefinedParameter) => boolean;

const isText: ValueCheck = (value) => typeof value === 'string';
const isOption: ValueCheck = (value, { options = [] }) => options.some(({ name }) => name === Object(value).name);

const valueChecks: Record<OwnDefinedParameterType, ValueCheck> = {
  TEXT: isText,
  TEXT_AREA: isText,
  NUMBER: (value) => typeof value === 'number',
  DAY: (value) => typeof value === 'string' && isDay(value),
  BOOLEAN: (value) => typeof value === 'boolean',
  LIST: isOption,
  MULTI_LIST: (value, question) => Array.isArray(value) && value.every((entry) => isOption(entry, question)),
};

/** Returns whether the answer is missing. An empty list is an answer: the member chose none of the options. */
const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/** Parses a member's answer to one of the club's questions. Throws a field error if the answer is missing or doesn't
 * fit the question. */
export function parseAnswer({ records }: Club, body: unknown): Pick<Answer, 'parameter' | 'value'> {
  const { parameter, value } = parseFields(body, { parameter: number, value: anything });
  const question = records.questions.get(parameter);
  if (isEmpty(value)) return question.required ? throwFieldError('value', 'FIELD_MANDATORY') : { parameter };
  if (!valueChecks[question.type](value, question)) throwFieldError('value', 'FIELD_INVALID_TYPE');
  return Object({ parameter, value });
}
