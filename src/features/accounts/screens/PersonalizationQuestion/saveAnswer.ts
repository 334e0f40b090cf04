import type { OwnDefinedParameterValue } from '@/foundation/models/records';
import { createSessionGuard } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type Answer, findAnswer, findAnswerRecord } from '../../rules/answers';
import {
  createANewOwnDefinedParameterValue,
  getOwnDefinedParameterValues,
  updateOwnDefinedParameterValue,
} from '../../store/customer/operations';

type AnswersResult = {
  /** The error code, or null. */
  error: string | null;
  /** All of the member's answers, as loaded after the save. If loading fails, the answers that were already in the
   * store. */
  answers: OwnDefinedParameterValue[];
};

const loadAnswers =
  (customerId: number): AppThunk<Promise<AnswersResult>> =>
  async (dispatch, getState) => {
    const { result, error } = await dispatch(getOwnDefinedParameterValues(customerId));
    return { error: error?.code ?? null, answers: result ?? getState().customer.ownDefinedParameterValues };
  };

/** Saves a member's answer to a question, and returns all of the member's answers. */
export const saveAnswer =
  (customerId: number, questionId: number, value: Answer): AppThunk<Promise<AnswersResult>> =>
  async (dispatch, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const { isOwnDefinedParameterValuesLoading, ownDefinedParameterValuesError } = getState().customer;
    // The loading flag is null until the answers are loaded for the first time.
    const areAnswersLoaded = isOwnDefinedParameterValuesLoading === false && !ownDefinedParameterValuesError;
    if (!areAnswersLoaded) {
      // Needed below to find out whether the member changes an answer or gives a new one.
      const loadOutcome = await dispatch(loadAnswers(customerId));
      if (loadOutcome.error) return loadOutcome;
      throwIfSessionChanged();
    }
    const existingRecord = findAnswerRecord(questionId, getState().customer.ownDefinedParameterValues);
    const { error: saveError } = await dispatch(
      existingRecord
        ? updateOwnDefinedParameterValue(customerId, existingRecord.id, existingRecord.parameter, value)
        : createANewOwnDefinedParameterValue(customerId, questionId, value),
    );
    throwIfSessionChanged();
    const reloadOutcome = await dispatch(loadAnswers(customerId));
    if (!saveError) return reloadOutcome;
    // If the list now contains the new answer, it was saved, although the request seemed to fail.
    const isNewAnswerSaved = !existingRecord && findAnswer(questionId, reloadOutcome.answers);
    return isNewAnswerSaved ? reloadOutcome : { ...reloadOutcome, error: saveError.code };
  };
