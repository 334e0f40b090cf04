import type { OwnDefinedParameterValue } from '@/foundation/models/records';

/** A member's answer to one of the club's own questions. Empty text means that there is no answer yet. */
export type Answer = NonNullable<OwnDefinedParameterValue['value']>;

/** JavaScript can't store every longer number exactly. */
const MAX_DIGITS = 15;

/** Converts the text from a number field. Ignores everything but digits. */
export const toNumberAnswer = (text: string): Answer =>
  text === '' ? '' : Number(text.replace(/\D/g, '').slice(0, MAX_DIGITS));

/** Returns the names of the selected options, for questions with a list of options. */
export const getSelectedOptions = (answer: Answer): string[] =>
  [answer].flat().flatMap((entry) => (typeof entry === 'object' ? entry.name : []));

/** Returns the member's stored answer to a question, even if it has no value. */
export const findAnswerRecord = (questionId: number, answers: OwnDefinedParameterValue[]) =>
  answers.find(({ parameter }) => parameter === questionId);

/** Returns the member's stored answer to a question, or undefined if it has no value. */
export const findAnswer = (questionId: number, answers: OwnDefinedParameterValue[]) => {
  const record = findAnswerRecord(questionId, answers);
  return (record?.value ?? null) === null ? undefined : record;
};
