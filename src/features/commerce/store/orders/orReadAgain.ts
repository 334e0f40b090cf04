import { ApiError } from '@/foundation/api/ApiError';

/** A refusal is sure; silence, or a server in trouble, is not. */
const isUnsure = (error: unknown) =>
  error instanceof ApiError && (error.reason === 'unanswered' || (error.response?.status ?? 0) >= 500);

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
