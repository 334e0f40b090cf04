export type ApiResponse<Data = unknown> = {
  data: Data;
  status: number;
  statusText: string;
  headers: Record<string, string>;
};

/** The error of a failed request. It contains nothing of the request itself, which may hold a password or a token. */
export class ApiError extends Error {
  /** True if no response came. */
  readonly isRequestError: boolean;
  /** True if the request was never sent. */
  readonly isSetUpError: boolean;

  constructor(
    message: string,
    /** `answered` if the server sent an error or an unusable response, `unanswered` if no response came, `unsent` if
     * the request could not be created. */
    readonly reason: 'answered' | 'unanswered' | 'unsent',
    readonly response?: ApiResponse,
    /** True if the app stopped waiting for the response, false if the connection failed. */
    readonly hasTimedOut = false,
  ) {
    super(message);
    this.isRequestError = reason === 'unanswered';
    this.isSetUpError = reason === 'unsent';
  }

  toJSON() {
    return { message: this.message, reason: this.reason, status: this.response?.status };
  }
}
