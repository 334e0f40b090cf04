import type { ApiError } from './ApiError';

type OnAuthFailure = (error: ApiError) => void;

/** The login under which a service asks. */
export type BearerTokenAuthProvider = {
  /** Empty when nobody is logged in. */
  getToken: () => Promise<string>;
  /** Asked as a request leaves, to tell later whether a refusal is news of the login in use. It is not once another member
   * has logged in, nor when it is another member's data that were asked for: those are refused to everybody else. */
  expectRefusal: (path: string) => () => boolean;
  /** For a token that was refused, though it should still hold; empty when the login has ended with it. */
  replaceToken: (refused: string) => Promise<string>;
  /** Not even the new token was taken. */
  endLogin: (refused: string) => void;
  /** Asked as each request leaves: by the time of its answer, another member may have logged in. */
  expectAnswer: () => OnAuthFailure;
};
