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

/** Saves a member's answer and returns all answers. New and changed answers need different requests, so the existing
 * answers are loaded first if the store doesn't have them. All answers are loaded again after the save, because the
 * server may have saved a new answer although the request seemed to fail. */
export const saveAnswer =
  (customerId: number, questionId: number, value: Answer): AppThunk<Promise<AnswersResult>> =>
  async (dispatch, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const { isOwnDefinedParameterValuesLoading, ownDefinedParameterValuesError } = getState().customer;
    // The loading flag is null until the answers are loaded for the first time.
    const areAnswersLoaded = isOwnDefinedParameterValuesLoading === false && !ownDefinedParameterValuesError;
    if (!areAnswersLoaded) {
      const outcome = await dispatch(loadAnswers(customerId));
      if (outcome.error) return outcome;
      throwIfSessionChanged();
    }
    const existingRecord = findAnswerRecord(questionId, getState().customer.ownDefinedParameterValues);
    const { error: saveError } = await dispatch(
      existingRecord
        ? updateOwnDefinedParameterValue(customerId, existingRecord.id, existingRecord.parameter, value)
        : createANewOwnDefinedParameterValue(customerId, questionId, value),
    );
    throwIfSessionChanged();
    const { error: loadError, answers } = await dispatch(loadAnswers(customerId));
    const wasCreatedAnyway = !existingRecord && findAnswer(questionId, answers);
    if (saveError && !wasCreatedAnyway) return { error: saveError.code, answers };
    return { error: loadError, answers };
  };
