import { getCompletionShare, getInvitation } from './profileCompletion';

it.each([
  { questions: 0, answers: 0, share: 0, invitation: null },
  { questions: 0, answers: 2, share: 0, invitation: null },
  { questions: 5, answers: 0, share: 0, invitation: 'profilePage:profileBannerDescription' },
  { questions: 5, answers: 2, share: 0.4, invitation: 'profilePage:moreStepsToCompleteProfile' },
  { questions: 5, answers: 5, share: 1, invitation: null },
])('fills the ring by $share and says $invitation for $answers of $questions', (row) => {
  expect(getCompletionShare(row.questions, row.answers)).toBe(row.share);
  expect(getInvitation(row.questions, row.answers)).toBe(row.invitation);
});
