import type { ApiError } from './ApiError';
import type { RequestOptions } from './BaseApiService';

type OnAuthFailure = (error: ApiError) => void;

/** Lets requests carry a token, and hears of every answer 401 to a service that bears it. */
export class BearerTokenAuthProvider {
  constructor(
    private readonly resolveToken: () => Promise<string>,
    /** Asked as each request leaves: by the time of its answer, another member may have logged in. */
    readonly expectAnswer: () => OnAuthFailure,
  ) {}

  async addToken(options: RequestOptions): Promise<RequestOptions> {
    const token = await this.resolveToken();
    return { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } };
  }
}
