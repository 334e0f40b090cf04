import { type Action, type ActionReducerMapBuilder, createAction } from '@reduxjs/toolkit';
import { type ErrorMessage, type ErrorOptions, type FieldError, getErrorMessage } from '../util/errors';
import type { AppDispatch, AppThunk, RootState } from './types';

/** Gives a way to ask later whether the state still belongs to the same member and installation. */
export const watchSession = (getState: () => RootState) => {
  const { session } = getState();
  return () => getState().session === session;
};

/** For work of several requests, to be asked before each further one: by then the login may be the next member's, whose
 * work it is not. */
export const keepToSession = (getState: () => RootState) => {
  const isSameSession = watchSession(getState);
  return () => {
    if (!isSameSession()) throw new Error('The member, or the club, has been left');
  };
};

/** Gives a way to tell an outcome that stays silent once the state belongs to the next member or installation. */
export const tellWithinSession = (dispatch: AppDispatch, getState: () => RootState) => {
  const isSameSession = watchSession(getState);
  return <Outcome extends Action>(outcome: Outcome) => {
    if (isSameSession()) dispatch(outcome);
  };
};

/** A way to dispatch that does nothing once the state belongs to the next member or installation. Nobody goes on from what
 * he had asked for until then: it never ends. */
export const dispatchWithinSession = ({ dispatch, getState }: { dispatch: AppDispatch; getState: () => RootState }) => {
  const isSameSession = watchSession(getState);
  const waitForGood = () => new Promise<never>(() => {});
  const dispatchHere = (action: Action | AppThunk<unknown>) => {
    if (!isSameSession()) return waitForGood();
    const outcome = dispatch(action);
    return outcome instanceof Promise ? outcome.finally(() => (isSameSession() ? undefined : waitForGood())) : outcome;
  };
  return dispatchHere as AppDispatch;
};

/** How a piece of work ended, for who asked for it. Check `error`: a result may be empty. */
export type Outcome<Result> = { result: Result; error?: undefined } | { result?: undefined; error: ErrorMessage };

/** Three actions around a piece of work, and the ways to run it. `About` is what the work is about, if the slice has to
 * know: the start carries it as its payload, the end as its `meta`.
 *
 * `createAsyncThunk` does not fit: it names the actions in its own way, and tells the slices how the work ended even when
 * they belong to the next member by then, or somebody has asked anew. */
export function operation<Result = void, About = void>(
  type: string,
  success = `${type}_SUCCESS`,
  failure = `${type}_FAILED`,
) {
  type Work = AppThunk<Promise<Result>>;
  type Run = AppThunk<Promise<Outcome<Awaited<Result>>>>;
  const started = createAction(type, (payload: About) => ({ payload }));
  const succeeded = createAction(success, (payload: Awaited<Result>, meta: About) => ({ payload, meta }));
  const failed = createAction(failure, (payload: ErrorMessage, meta: About) => ({ payload, meta }));

  const runWhile =
    (isAwaited: () => boolean, work: Work, about: About): Run =>
    async (dispatch, getState) => {
      const tell = tellWithinSession(dispatch, getState);
      dispatch(started(about));
      try {
        const result = await dispatch(work);
        // Within the attempt: what no slice can take in has not come, and nobody may wait for it any longer.
        if (isAwaited()) tell(succeeded(result, about));
        return { result };
      } catch (thrown) {
        const error = getErrorMessage(thrown);
        if (isAwaited()) tell(failed(error, about));
        return { error };
      }
    };
  const run = (work: Work, about: About) => runWhile(() => true, work, about);

  let latest: Work;
  /** For a load whose question may change while it runs: only the last one asked is answered. */
  const runLatest = (work: Work, about: About) => {
    latest = work;
    return runWhile(() => latest === work, work, about);
  };

  return { started, succeeded, failed, run, runLatest };
}

type Operation<Result, About> = ReturnType<typeof operation<Result, About>>;
type KeysOf<State, Value> = { [Key in keyof State]-?: Value extends State[Key] ? Key : never }[keyof State] & string;
type Fields<State, Result> = {
  /** What the slice holds while there is no answer: from the start of the operation, and after its failure. */
  unanswered?: Partial<State>;
  /** True while the operation runs. */
  loading?: KeysOf<State, boolean>;
  /** Takes the result. */
  result?: KeysOf<State, Awaited<Result>>;
  /** Takes the error's code; null while there is none. */
  error?: KeysOf<State, string | null>;
  /** Takes the values that the error's text names. */
  errorOptions?: KeysOf<State, ErrorOptions>;
  /** Takes what the server refused field by field. */
  fieldErrors?: KeysOf<State, FieldError[]>;
};

/** Folds an operation into a slice. A matcher, so that a special case of the same action may stand beside it. */
export function addOperation<State extends object, Result, About>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  { started, succeeded, failed }: Operation<Result, About>,
  { unanswered, loading, result, error, errorOptions, fieldErrors }: Fields<State, Result>,
) {
  const set = (state: object, field: string | undefined, value: unknown) =>
    field && Object.assign(state, { [field]: value });
  const setError = (state: object, code: string | null, options: ErrorOptions, refused: FieldError[]) => {
    set(state, error, code);
    set(state, errorOptions, options);
    set(state, fieldErrors, refused);
  };

  builder
    .addMatcher(started.match, (state) => {
      Object.assign(state, unanswered);
      set(state, loading, true);
      setError(state, null, {}, []);
    })
    .addMatcher(succeeded.match, (state, { payload }) => {
      set(state, loading, false);
      set(state, result, payload);
    })
    .addMatcher(failed.match, (state, { payload }) => {
      Object.assign(state, unanswered);
      set(state, loading, false);
      setError(state, payload.code, payload.options, payload.fieldErrors ?? []);
    });
}
