import type { OwnDefinedParameter, OwnDefinedParameterType } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuseField } from '../core/httpErrors';
import { anything, number, read } from '../core/parseFields';
import { isDay } from '../core/time';
import type { Answer } from '../records';

type Fits = (value: unknown, question: OwnDefinedParameter) => boolean;

const isText: Fits = (value) => typeof value === 'string';
const isOption: Fits = (value, { options = [] }) => options.some(({ name }) => name === Object(value).name);

const fits: Record<OwnDefinedParameterType, Fits> = {
  TEXT: isText,
  TEXT_AREA: isText,
  NUMBER: (value) => typeof value === 'number',
  DAY: (value) => typeof value === 'string' && isDay(value),
  BOOLEAN: (value) => typeof value === 'boolean',
  LIST: isOption,
  MULTI_LIST: (value, question) => Array.isArray(value) && value.every((entry) => isOption(entry, question)),
};

/** To choose none of several options is an answer. */
const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/** Takes a member's answer to one of the club's questions. */
export function readAnswer({ records }: Club, body: unknown): Pick<Answer, 'parameter' | 'value'> {
  const { parameter, value } = read(body, { parameter: number, value: anything });
  const question = records.questions.get(parameter);
  if (!isEmpty(value)) return fits[question.type](value, question) ? Object({ parameter, value }) : refuseWrongType();
  return question.required ? refuseField('value', 'FIELD_MANDATORY') : { parameter };
}

const refuseWrongType = () => refuseField('value', 'FIELD_INVALID_TYPE');
