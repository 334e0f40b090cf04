import { type Action, type ActionReducerMapBuilder, createAction } from '@reduxjs/toolkit';
import { type ErrorMessage, type ErrorOptions, type FieldError, getErrorMessage } from '../util/errors';
import type { AppDispatch, AppThunk, RootState } from './types';

/** Returns a function that says whether the member and the club have stayed the same since this call. */
export const createSessionCheck = (getState: () => RootState) => {
  const { session } = getState();
  return () => getState().session === session;
};

/** Returns a function that throws once the member or the club has changed. Call it before each further request of an
 * operation, because another member might have logged in by then. */
export const createSessionGuard = (getState: () => RootState) => {
  const isSameSession = createSessionCheck(getState);
  return () => {
    if (!isSameSession()) throw new Error('The member or the club has changed');
  };
};

/** Returns a `dispatch` for plain actions that does nothing once the member or the club has changed. */
export const createSessionDispatch = (dispatch: AppDispatch, getState: () => RootState) => {
  const isSameSession = createSessionCheck(getState);
  return <SentAction extends Action>(action: SentAction) => {
    if (isSameSession()) dispatch(action);
  };
};

/** Returns the `dispatch` for a page. It does nothing once the member or the club has changed. From then on, the
 * promises that it has returned never settle, so the page's code stops at its current `await`. */
export const createPageDispatch = ({ dispatch, getState }: { dispatch: AppDispatch; getState: () => RootState }) => {
  const isSameSession = createSessionCheck(getState);
  const neverResolve = () => new Promise<never>(() => {});
  const dispatchIfSameSession = (action: Action | AppThunk<unknown>) => {
    if (!isSameSession()) return neverResolve();
    const outcome = dispatch(action);
    if (!(outcome instanceof Promise)) return outcome;
    // `finally` also waits for the promise that this callback returns.
    return outcome.finally(() => (isSameSession() ? undefined : neverResolve()));
  };
  return dispatchIfSameSession as AppDispatch;
};

/** How an operation ended. Check `error`, because a successful result may be empty. */
export type Outcome<Result> = { result: Result; error?: undefined } | { result?: undefined; error: ErrorMessage };

/** Creates the three actions of an operation (started, succeeded, failed) and the functions that run it. If the slice
 * needs the operation's `Params`, it finds them in the payload of `started` and in the `meta` of the other two.
 *
 * `createAsyncThunk` doesn't fit: it chooses the action types itself, and it would report a result even after another
 * member has logged in or a newer call has replaced this one. */
export function operation<Result = void, Params = void>(
  type: string,
  success = `${type}_SUCCESS`,
  failure = `${type}_FAILED`,
) {
  type Work = AppThunk<Promise<Result>>;
  type Run = AppThunk<Promise<Outcome<Awaited<Result>>>>;
  const started = createAction(type, (payload: Params) => ({ payload }));
  const succeeded = createAction(success, (payload: Awaited<Result>, meta: Params) => ({ payload, meta }));
  const failed = createAction(failure, (payload: ErrorMessage, meta: Params) => ({ payload, meta }));

  const runWithCondition =
    (isStillWanted: () => boolean, work: Work, params: Params): Run =>
    async (dispatch, getState) => {
      const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
      dispatch(started(params));
      try {
        const result = await dispatch(work);
        // Inside `try`, because a reducer may throw on a malformed result. The operation then counts as failed.
        if (isStillWanted()) dispatchIfSameSession(succeeded(result, params));
        return { result };
      } catch (thrown) {
        const error = getErrorMessage(thrown);
        if (isStillWanted()) dispatchIfSameSession(failed(error, params));
        return { error };
      }
    };
  const run = (work: Work, params: Params) => runWithCondition(() => true, work, params);

  let latest: Work;
  /** For loads whose parameters may change while they run: only the result of the latest call reaches the slice. */
  const runLatest = (work: Work, params: Params) => {
    latest = work;
    return runWithCondition(() => latest === work, work, params);
  };

  return { started, succeeded, failed, run, runLatest };
}

type Operation<Result, Params> = ReturnType<typeof operation<Result, Params>>;
type KeysOf<State, Value> = { [Key in keyof State]-?: Value extends State[Key] ? Key : never }[keyof State] & string;
/** The names of the slice's fields that an operation updates. */
type SliceFields<State, Result> = {
  /** Field values to set when the operation starts, and again if it fails. The other entries are names of fields. */
  resetTo?: Partial<State>;
  loading?: KeysOf<State, boolean>;
  result?: KeysOf<State, Awaited<Result>>;
  /** Receives the error code; null while there is none. */
  error?: KeysOf<State, string | null>;
  /** Receives the values for the placeholders in the error's text. */
  errorOptions?: KeysOf<State, ErrorOptions>;
  /** Receives the fields that the server refused, each with its error code. */
  fieldErrors?: KeysOf<State, FieldError[]>;
};

/** Makes an operation update a slice when it starts, succeeds or fails. `fields` names the fields to update.
 *
 * Uses matchers, because a slice can have only one `addCase` for each action, and may need it for other fields. */
export function addOperation<State extends object, Result, Params>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  { started, succeeded, failed }: Operation<Result, Params>,
  fields: SliceFields<State, Result>,
) {
  const setField = (state: object, name: string | undefined, value: unknown) =>
    name && Object.assign(state, { [name]: value });
  const setError = (state: object, error: ErrorMessage | null) => {
    setField(state, fields.error, error?.code ?? null);
    setField(state, fields.errorOptions, error?.options ?? {});
    setField(state, fields.fieldErrors, error?.fieldErrors ?? []);
  };

  builder
    .addMatcher(started.match, (state) => {
      Object.assign(state, fields.resetTo);
      setField(state, fields.loading, true);
      setError(state, null);
    })
    .addMatcher(succeeded.match, (state, { payload }) => {
      setField(state, fields.loading, false);
      setField(state, fields.result, payload);
    })
    .addMatcher(failed.match, (state, { payload }) => {
      Object.assign(state, fields.resetTo);
      setField(state, fields.loading, false);
      setError(state, payload);
    });
}
