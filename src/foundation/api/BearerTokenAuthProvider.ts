import type { ApiError } from './ApiError';

type OnAuthFailure = (error: ApiError) => void;

/** Supplies the access token for a service's requests, and is told when the server refuses it (status 401). */
export type BearerTokenAuthProvider = {
  /** Returns an empty string if nobody is logged in. */
  getToken: () => Promise<string>;
  /** Call this before a request to `path`. The returned function says whether a new token could help if the server
   * refuses the request. It can't if another member has logged in since, or if the request is for another member's
   * data. */
  createRenewalCheck: (path: string) => () => boolean;
  /** Returns a new token in place of the refused one, or an empty string if the login has ended. */
  renewRefusedToken: (refusedToken: string) => Promise<string>;
  /** Logs the member out after the server has refused the renewed token, too. Does nothing if `refusedToken` is no
   * longer the current token. */
  endLogin: (refusedToken: string) => void;
  /** Call this before each request, and the returned function if the response has status 401. The function does nothing
   * if the login has changed since the request. */
  createAuthFailureHandler: () => OnAuthFailure;
};
