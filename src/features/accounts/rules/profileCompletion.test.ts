/*
 * Checks the completed share and the invitation text together, because both depend on the same two
 * counts.
 */
import { getCompletionShare, getInvitationKey } from './profileCompletion';

// Without questions the share is 0 rather than the result of a division by zero, and there is no
// text, since even 0 answers are enough for 0 questions.
it.each([
  { questionCount: 0, answerCount: 0, share: 0, invitationKey: null },
  { questionCount: 0, answerCount: 2, share: 0, invitationKey: null },
  { questionCount: 5, answerCount: 0, share: 0, invitationKey: 'profilePage:profileBannerDescription' },
  { questionCount: 5, answerCount: 2, share: 0.4, invitationKey: 'profilePage:moreStepsToCompleteProfile' },
  { questionCount: 5, answerCount: 5, share: 1, invitationKey: null },
])(
  'returns the completed share $share and the text $invitationKey for $answerCount answers to $questionCount questions',
  (row) => {
    expect(getCompletionShare(row.questionCount, row.answerCount)).toBe(row.share);
    expect(getInvitationKey(row.questionCount, row.answerCount)).toBe(row.invitationKey);
  },
);
