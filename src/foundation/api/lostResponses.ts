import { ApiError } from './ApiError';

/** Returns true if the server may have carried out a request in spite of this error: no response came, the server
 * failed (5xx), or the response was unusable. After a refusal (4xx), nothing has changed on the server. */
export const isInconclusive = (error: unknown) => {
  if (!(error instanceof ApiError)) return false;
  const { status = 0 } = error.response ?? {};
  const isRefusal = status >= 400 && status < 500;
  return error.reason === 'unanswered' || (error.reason === 'answered' && !isRefusal);
};

/** Awaits a change on the server, and returns its result. If the response is lost, calls `reload`, because the server
 * may have made the change, for example to the cart. Throws the error in any case, without waiting for `reload`. */
export const reloadIfResponseLost = async <Result>(change: Promise<Result>, reload: () => unknown) => {
  try {
    return await change;
  } catch (error) {
    if (isInconclusive(error)) void reload();
    throw error;
  }
};

/** Awaits a change on the server, and returns its result. If the response is lost, `findResult` looks for the result on
 * the server, so that the member doesn't repeat a successful change. Throws the error if it finds none. */
export const recoverLostResponse = async <Result>(
  change: Promise<Result>,
  findResult: () => Promise<Result | null | undefined>,
) => {
  try {
    return await change;
  } catch (error) {
    const result = isInconclusive(error) ? await findResult().catch(() => null) : null;
    if (result) return result;
    throw error;
  }
};
