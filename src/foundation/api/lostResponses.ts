import { ApiError } from './ApiError';

/** A refusal is sure; silence, a server in trouble, or an answer about something else is not. */
export const isUnsure = (error: unknown) => {
  if (!(error instanceof ApiError)) return false;
  const { status = 0 } = error.response ?? {};
  return error.reason === 'unanswered' || (error.reason === 'answered' && (status < 400 || status >= 500));
};

/** A change whose answer was lost may have been made all the same. What it was about is then read again: a member must
 * not pay for more, or for less, than the app shows. */
export const orReadAgain = async <Result>(change: Promise<Result>, readAgain: () => unknown) => {
  try {
    return await change;
  } catch (error) {
    if (isUnsure(error)) void readAgain();
    throw error;
  }
};

/** The same for a change that shows once it is made: then only its answer was lost, and nobody must make it twice. */
export const orFindMade = async <Result>(
  change: Promise<Result>,
  findMade: () => Promise<Result | null | undefined>,
) => {
  try {
    return await change;
  } catch (error) {
    const made = isUnsure(error) ? await findMade().catch(() => null) : null;
    if (made) return made;
    throw error;
  }
};
