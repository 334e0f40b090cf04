import { type ActionReducerMapBuilder, createAction, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { type ErrorMessage, type ErrorOptions, getErrorMessage } from '../util/errors';
import type { AppDispatch, AppThunk, RootState } from './types';

/** Gives a way to ask later whether the state still belongs to the same member and installation. */
export const watchSession = (getState: () => RootState) => {
  const { session } = getState();
  return () => getState().session === session;
};

/** Gives a way to tell an outcome that stays silent once the state belongs to the next member or installation. */
export const tellWithinSession = (dispatch: AppDispatch, getState: () => RootState) => {
  const isSameSession = watchSession(getState);
  return (outcome: UnknownAction) => {
    if (isSameSession()) dispatch(outcome);
  };
};

/** Three actions around a piece of work, and the ways to run it. */
export function operation<Result = void>(type: string, success = `${type}_SUCCESS`, failure = `${type}_FAILED`) {
  type Work = AppThunk<Promise<Result>>;
  const started = createAction(type);
  const succeeded = createAction(success, (payload: Awaited<Result>) => ({ payload }));
  const failed = createAction(failure, (payload: ErrorMessage) => ({ payload }));

  const runWhile =
    (isAwaited: () => boolean, work: Work): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const tell = tellWithinSession(dispatch, getState);
      dispatch(started());
      const attempt = async () => succeeded(await dispatch(work));
      const outcome = await attempt().catch((error) => failed(getErrorMessage(error)));
      if (isAwaited()) tell(outcome); // outside the attempt: a reducer that throws is a bug, not a failed operation
    };
  const run = (work: Work) => runWhile(() => true, work);

  let latest: Work;
  /** For a load whose question may change while it runs: only the last one asked is answered. */
  const runLatest = (work: Work) => {
    latest = work;
    return runWhile(() => latest === work, work);
  };

  return { started, succeeded, failed, run, runLatest };
}

type Operation<Result> = ReturnType<typeof operation<Result>>;
type KeysOf<State, Value> = { [Key in keyof State]-?: Value extends State[Key] ? Key : never }[keyof State] & string;
type Fields<State, Result> = {
  /** True while the operation runs. */
  loading?: KeysOf<State, boolean>;
  /** Takes the result. */
  result?: KeysOf<State, Awaited<Result>>;
  /** Takes the error's code; the options go to the field of the same name followed by "Options". */
  error?: KeysOf<State, null>;
};

/** Folds an operation into a slice. A matcher, so that a special case of the same action may stand beside it. */
export function addOperation<State extends object, Result>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  { started, succeeded, failed }: Operation<Result>,
  { loading, result, error }: Fields<State, Result>,
) {
  const setError = (state: object, code: string | null, options: ErrorOptions) =>
    error && Object.assign(state, { [error]: code, [`${error}Options`]: options });
  const setLoading = (state: object, isLoading: boolean) => loading && Object.assign(state, { [loading]: isLoading });

  builder
    .addMatcher(started.match, (state) => {
      setLoading(state, true);
      setError(state, null, {});
    })
    .addMatcher(succeeded.match, (state, { payload }: PayloadAction<Awaited<Result>>) => {
      setLoading(state, false);
      if (result) Object.assign(state, { [result]: payload });
    })
    .addMatcher(failed.match, (state, { payload }) => {
      setLoading(state, false);
      setError(state, payload.code, payload.options);
    });
}
