import type { ApiError } from './ApiError';
import type { RequestOptions } from './BaseApiService';

/** Lets requests carry a token, and hears of every answer 401 to a service that bears it. */
export class BearerTokenAuthProvider {
  constructor(
    private readonly resolveToken: () => Promise<string>,
    readonly onAuthFailure: (error: ApiError) => void = () => {},
  ) {}

  async addToken(options: RequestOptions): Promise<RequestOptions> {
    const token = await this.resolveToken();
    return { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } };
  }
}
