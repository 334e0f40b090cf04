import { createSessionCheck, type Outcome } from '@/foundation/store/operation';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { createErrorMessage, type ErrorMessage, getErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';

const unknownError = createErrorMessage(SOMETHING_WENT_WRONG);

/** Throw this to stop the current sign-up operation, which then ends with `reason` as its error. */
export class OperationAborted extends Error {
  constructor(readonly reason: ErrorMessage = unknownError) {
    super(reason.code);
  }
}

/** Returns the result of a step that the next steps need. If that step failed, aborts the sign-up operation. */
export const unwrapOutcome = <Result>(outcome: Outcome<Result>): Result => {
  if (outcome.error) throw new OperationAborted(outcome.error);
  return outcome.result;
};

/** Runs an operation. Returns the error instead of throwing it. */
export const attempt = async <Result>(operation: () => Promise<Result>): Promise<Outcome<Result>> => {
  try {
    return { result: await operation() };
  } catch (error) {
    return { error: error instanceof OperationAborted ? error.reason : getErrorMessage(error) };
  }
};

/** Stands for the person who is signing up. Replaced by a new object whenever they leave the sign-up or go back a
 * step. */
let currentApplicant = {};

/** Stops all sign-up operations before their next step. Call this when the applicant leaves the sign-up or goes back a
 * step, because somebody else may sign up next on this phone. */
export const cancelSignUpOperations = () => {
  currentApplicant = {};
};

/** Returns a function that says whether the same applicant is still signing up. */
export const createApplicantCheck = (getState: () => RootState) => {
  const isSameSession = createSessionCheck(getState);
  const applicantBefore = currentApplicant;
  return () => isSameSession() && applicantBefore === currentApplicant;
};

let latestOperation: { session?: object; promise?: Promise<unknown> } = {};

export type RunStep = <Result>(step: AppThunk<Promise<Result>>) => Promise<Result>;

/** Runs sign-up operations one after another, so that each can skip what the previous one has already done. Wrap each
 * step in `runStep`: it aborts the operation if the applicant has left, because the personal data and the order in the
 * store may then belong to somebody else. */
export const queueSignUpOperation =
  <Result>(
    operation: (runStep: RunStep, getState: () => RootState) => Promise<Result>,
  ): AppThunk<Promise<Outcome<Result>>> =>
  (dispatch, getState) => {
    const isSameApplicant = createApplicantCheck(getState);
    const runStep: RunStep = async (step) => {
      if (!isSameApplicant()) throw new OperationAborted();
      return dispatch(step);
    };
    const { session } = getState();
    // A logout starts a new session. Its operations don't wait for those of the previous member.
    const previousOperation = latestOperation.session === session ? latestOperation.promise : undefined;
    const queuedOperation = Promise.resolve(previousOperation).then(() => attempt(() => operation(runStep, getState)));
    latestOperation = { session, promise: queuedOperation };
    return queuedOperation;
  };
