import { type ActionReducerMapBuilder, createAction, type PayloadAction } from '@reduxjs/toolkit';
import { type ErrorMessage, type ErrorOptions, getErrorMessage } from '../util/errors';
import type { AppThunk } from './types';

/** Three actions around a piece of work, and `run`, which dispatches them. */
export function operation<Result = void>(type: string, success = `${type}_SUCCESS`, failure = `${type}_FAILED`) {
  const started = createAction(type);
  const succeeded = createAction(success, (payload: Awaited<Result>) => ({ payload }));
  const failed = createAction(failure, (payload: ErrorMessage) => ({ payload }));
  const run =
    (work: AppThunk<Promise<Result>>): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(started());
      const attempt = async () => succeeded(await dispatch(work));
      const outcome = await attempt().catch((error) => failed(getErrorMessage(error)));
      dispatch(outcome); // outside the attempt: a reducer that throws is a bug, not a failed operation
    };
  return { started, succeeded, failed, run };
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
