import type { OwnDefinedParameterValue } from '@/foundation/models/records';

/** What a member says to one of the club's own questions; the empty text while there is nothing to send. */
export type Answer = NonNullable<OwnDefinedParameterValue['value']>;

/** As many as a number keeps exactly: of a longer one, other digits would come back. */
const MAX_DIGITS = 15;

export const toNumberAnswer = (text: string): Answer =>
  text === '' ? '' : Number(text.replace(/\D/g, '').slice(0, MAX_DIGITS));

/** The options that an answer holds, in the order in which they were chosen. */
export const getChosenOptions = (answer: Answer): string[] =>
  [answer].flat().flatMap((entry) => (typeof entry === 'object' ? entry.name : []));

/** What the club holds of the member for one of its own questions, be it without a value. */
export const findAnswerRecord = (questionId: number, answers: OwnDefinedParameterValue[]) =>
  answers.find(({ parameter }) => parameter === questionId);

/** The member's answer; a record without a value is none. */
export const findAnswer = (questionId: number, answers: OwnDefinedParameterValue[]) => {
  const record = findAnswerRecord(questionId, answers);
  return (record?.value ?? null) === null ? undefined : record;
};
