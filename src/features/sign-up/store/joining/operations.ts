import { keepSentAccount } from '@/features/accounts/store/subscription/actions';
import { createCustomerAccount } from '@/features/accounts/store/subscription/operations';
import type { CustomerRegistrationData } from '@/foundation/models/records';
import { login } from '@/foundation/store/auth/operations';
import { watchSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type ErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { endRun, getResult, runAlone } from './runAlone';

const noReason: ErrorMessage = { code: SOMETHING_WENT_WRONG, options: {} };

/** Nobody knows whether the club has done what it was asked. */
const isAnswerLost = ({ code }: ErrorMessage) => code === SOMETHING_WENT_WRONG;

const isTaken = ({ fieldErrors = [] }: ErrorMessage) =>
  fieldErrors.some(({ errorCode }) => errorCode.includes('ALREADY_EXISTS'));

const logIn =
  (email: string, password: string): AppThunk<Promise<number>> =>
  async (dispatch) =>
    getResult(await dispatch(login(email, password))) ?? endRun(noReason);

/** Null when no account was asked for, or when the club does not know it. */
const logInToSentAccount = (): AppThunk<Promise<number | null>> => async (dispatch, getState) => {
  const { sentAccount } = getState().subscription;
  if (!sentAccount) return null;
  const { result, error } = await dispatch(login(sentAccount.email, sentAccount.password));
  if (result) return result;
  const isUnknown = error && !sentAccount.isCreated && !isAnswerLost(error);
  return isUnknown ? null : endRun(error ?? noReason);
};

const createAccount =
  (person: CustomerRegistrationData): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const { sentAccount: earlier } = getState().subscription;
    const sent = { email: person.email, password: person.password ?? '', isCreated: false };
    dispatch(keepSentAccount(sent));
    const { error } = await dispatch(createCustomerAccount(person));
    if (!isSameSession()) throw new Error('The account belongs to an installation that has been left');
    if (error && !isAnswerLost(error)) {
      dispatch(keepSentAccount(earlier));
      // The earlier request has arrived after all.
      return earlier && isTaken(error) ? dispatch(logIn(earlier.email, earlier.password)) : endRun(error);
    }
    if (error) return endRun(error);
    dispatch(keepSentAccount({ ...sent, isCreated: true }));
    return dispatch(logIn(sent.email, sent.password));
  };

/** Gives the customer id of whoever is signed in, or of the newcomer, who is from then on. */
const openAccount =
  (person: CustomerRegistrationData | null): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const known = getState().auth.customerId ?? (await dispatch(logInToSentAccount()));
    if (known) return known;
    if (!person) throw new Error('Nobody has said who joins');
    return dispatch(createAccount(person));
  };

/** Makes an account and logs in to it, unless that was done before. */
export const ensureAccount = (person: CustomerRegistrationData) => runAlone(openAccount(person));

/** For a press that begins with the club's validation, which would call the e-mail of a lost account taken. */
export const resumeAccount = () => runAlone(logInToSentAccount());
