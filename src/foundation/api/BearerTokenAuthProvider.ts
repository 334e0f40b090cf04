import type { ApiError } from './ApiError';

type OnAuthFailure = (error: ApiError) => void;

/** The login under which a service asks. */
export type BearerTokenAuthProvider = {
  /** Empty when nobody is logged in. */
  getToken: () => Promise<string>;
  /** For a token that was refused, though it should still hold; empty when the login has ended with it. */
  replaceToken: (refused: string) => Promise<string>;
  /** Not even the new token was taken. */
  endLogin: (refused: string) => void;
  /** Asked as each request leaves: by the time of its answer, another member may have logged in. */
  expectAnswer: () => OnAuthFailure;
};
