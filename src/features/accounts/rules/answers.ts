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

/** The member's answer to one of the club's own questions; a record without a value is none. */
export const findAnswer = (questionId: number, answers: OwnDefinedParameterValue[]) => {
  const answer = answers.find(({ parameter }) => parameter === questionId);
  return (answer?.value ?? null) === null ? undefined : answer;
};
