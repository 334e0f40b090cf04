import type { OwnDefinedParameterValue } from '@/foundation/models/records';

/** The member's answer to one of the club's own questions; a record without a value is none. */
export const findAnswer = (questionId: number, answers: OwnDefinedParameterValue[]) => {
  const answer = answers.find(({ parameter }) => parameter === questionId);
  return (answer?.value ?? null) === null ? undefined : answer;
};
