import { BaseApiService } from './BaseApiService';
import { reduxApiUrlResolver } from './connection';
import { vyrAuthProvider } from './login';

/** The base class of services that send requests to the current club's server without a token. */
export class ClubApiService extends BaseApiService {
  constructor() {
    super(reduxApiUrlResolver);
  }
}

/** The base class of services that send requests to the current club's server. The methods that end with `WithAuth`
 * send the member's token. */
export class MemberApiService extends ClubApiService {
  constructor(protected override readonly authProvider = vyrAuthProvider) {
    super();
  }
}
