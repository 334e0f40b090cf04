export type ApiResponse<Data = unknown> = {
  data: Data;
  status: number;
  statusText: string;
  headers: Record<string, string>;
};

/** Why a request brought no good answer. It keeps nothing of the request itself: that may hold a password or a token. */
export class ApiError extends Error {
  readonly isRequestError: boolean;
  readonly isSetUpError: boolean;

  constructor(
    message: string,
    readonly reason: 'answered' | 'unanswered' | 'unsent',
    readonly response?: ApiResponse,
    /** Unanswered for as long as the app waits: the connection was there. */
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
