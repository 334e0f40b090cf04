/*
 * Finds the questions without an answer by combining two slices. `createSelector` returns the same
 * array until the questions or answers change.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/foundation/store/types';
import { findAnswer } from '../../rules/answers';

export const selectUnansweredQuestions = createSelector(
  ({ ownDefinedParameters }: RootState) => ownDefinedParameters.ownDefinedParameters,
  ({ customer }: RootState) => customer.ownDefinedParameterValues,
  (questions, answers) => questions.filter(({ id }) => !findAnswer(id, answers)),
);
