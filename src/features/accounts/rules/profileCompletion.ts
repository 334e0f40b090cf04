/** Returns the share of the club's questions that the member has answered, from 0 to 1. */
export const getCompletionShare = (questionCount: number, answerCount: number) =>
  questionCount ? answerCount / questionCount : 0;

/** Returns the key of the text that invites the member to answer the club's questions, or null if all are answered. */
export const getInvitationKey = (questionCount: number, answerCount: number) => {
  if (answerCount >= questionCount) return null;
  return answerCount ? 'profilePage:moreStepsToCompleteProfile' : 'profilePage:profileBannerDescription';
};
