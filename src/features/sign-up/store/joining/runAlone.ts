import type { Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type ErrorMessage, getErrorMessage } from '@/foundation/util/errors';

class RunEnded extends Error {
  constructor(readonly reason: ErrorMessage) {
    super(reason.code);
  }
}

export const endRun = (reason: ErrorMessage): never => {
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

let lastRun: Promise<unknown> = Promise.resolve();

/** One run at a time: the next one begins when the last has ended, and skips what that one has done. */
export const runAlone =
  <Result>(work: AppThunk<Promise<Result>>): AppThunk<Promise<Outcome<Result>>> =>
  (dispatch) => {
    const run = lastRun.then(() => attempt(() => dispatch(work)));
    lastRun = run;
    return run;
  };
