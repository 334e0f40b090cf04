import { BaseApiService } from './BaseApiService';
import { reduxApiUrlResolver } from './connection';
import { vyrAuthProvider } from './login';

/** A service at the club's address, without the member's token. */
export class ClubApiService extends BaseApiService {
  constructor() {
    super(reduxApiUrlResolver);
  }
}

/** A service at the club's address whose requests may carry the member's token. */
export class MemberApiService extends ClubApiService {
  constructor(protected override readonly authProvider = vyrAuthProvider) {
    super();
  }
}
