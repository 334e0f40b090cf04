/** From 0 to 1; every record of the member counts, whatever it holds. */
export const getCompletionShare = (questionCount: number, answerCount: number) =>
  questionCount ? answerCount / questionCount : 0;

/** What invites the member to go on with the club's questions; nothing once there is a record for each of them. */
export const getInvitation = (questionCount: number, answerCount: number) => {
  if (answerCount >= questionCount) return null;
  return answerCount ? 'profilePage:moreStepsToCompleteProfile' : 'profilePage:profileBannerDescription';
};
