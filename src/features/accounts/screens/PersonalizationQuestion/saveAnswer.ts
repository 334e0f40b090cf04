import type { OwnDefinedParameterValue } from '@/foundation/models/records';
import { keepToSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type Answer, findAnswer, findAnswerRecord } from '../../rules/answers';
import {
  createANewOwnDefinedParameterValue,
  getOwnDefinedParameterValues,
  updateOwnDefinedParameterValue,
} from '../../store/customer/operations';

type Outcome = {
  /** The code of what went wrong. */
  error: string | null;
  /** All that the club holds of the member afterwards. */
  answers: OwnDefinedParameterValue[];
};

const readAnswers =
  (customerId: number): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { result, error } = await dispatch(getOwnDefinedParameterValues(customerId));
    return { error: error?.code ?? null, answers: result ?? getState().customer.ownDefinedParameterValues };
  };

/** Only who knows what the club holds can tell a new answer from a changed one, so the answers are read before a save
 * that cannot be sure of them, and after each: a save that failed may have reached the club all the same. */
export const saveAnswer =
  (customerId: number, questionId: number, value: Answer): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const checkSession = keepToSession(getState);
    const { isOwnDefinedParameterValuesLoading, ownDefinedParameterValuesError } = getState().customer;
    if (isOwnDefinedParameterValuesLoading !== false || ownDefinedParameterValuesError) {
      const outcome = await dispatch(readAnswers(customerId));
      if (outcome.error) return outcome;
      checkSession();
    }
    const known = findAnswerRecord(questionId, getState().customer.ownDefinedParameterValues);
    await dispatch(
      known
        ? updateOwnDefinedParameterValue(customerId, known.id, known.parameter, value)
        : createANewOwnDefinedParameterValue(customerId, questionId, value),
    );
    checkSession();
    const { updatedOwnDefinedParameterValueError, createdOwnDefinedParameterValueError } = getState().customer;
    const saveError = known ? updatedOwnDefinedParameterValueError : createdOwnDefinedParameterValueError;
    const { error, answers } = await dispatch(readAnswers(customerId));
    const hasArrived = !known && findAnswer(questionId, answers);
    return { error: (hasArrived ? null : saveError) ?? error, answers };
  };
