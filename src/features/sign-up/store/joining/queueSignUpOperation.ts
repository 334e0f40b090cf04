import { type Outcome, watchSession } from '@/foundation/store/operation';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { type ErrorMessage, getErrorMessage, ownError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';

const noReason = ownError(SOMETHING_WENT_WRONG);

class RunEnded extends Error {
  constructor(readonly reason: ErrorMessage) {
    super(reason.code);
  }
}

export const endRun = (reason = noReason): never => {
  throw new RunEnded(reason);
};

/** The result of a step that the next ones need. */
export const getResult = <Result>(outcome: Outcome<Result>): Result =>
  outcome.error ? endRun(outcome.error) : outcome.result;

export const attempt = async <Result>(work: () => Promise<Result>): Promise<Outcome<Result>> => {
  try {
    return { result: await work() };
  } catch (error) {
    return { error: error instanceof RunEnded ? error.reason : getErrorMessage(error) };
  }
};

/** Another object whenever nobody waits any more for what was asked. */
let applicant = {};

/** For who leaves the sign-up, or goes back in it: the next one to press a button may be somebody else. */
export const stopWaiting = () => {
  applicant = {};
};

/** Gives a way to ask later whether who pressed still waits. */
export const watchApplicant = (getState: () => RootState) => {
  const isSameSession = watchSession(getState);
  const asking = applicant;
  return () => isSameSession() && asking === applicant;
};

/** Nobody waits for what a member before him had asked for. */
let last: { session?: object; run?: Promise<unknown> } = {};

type TakeStep = <Result>(step: AppThunk<Promise<Result>>) => Promise<Result>;

/** One run at a time: the next one begins when the last has ended, and skips what that one has done. No step is taken for
 * somebody who does not wait any more: what is typed and ordered by then may be another's. */
export const runAlone =
  <Result>(work: (take: TakeStep, getState: () => RootState) => Promise<Result>): AppThunk<Promise<Outcome<Result>>> =>
  (dispatch, getState) => {
    const isAwaited = watchApplicant(getState);
    const take: TakeStep = async (step) => (isAwaited() ? dispatch(step) : endRun());
    const { session } = getState();
    const earlier = last.session === session ? last.run : undefined;
    const run = Promise.resolve(earlier).then(() => attempt(() => work(take, getState)));
    last = { session, run };
    return run;
  };
