/*
 * Loads the list of own-defined parameters with the member's token, and sends `Cache-Control:
 * no-cache` so that a cached answer isn't used without asking the server.
 */
import type { OwnDefinedParameter } from '../models/records';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class OwnDefinedParametersApi extends MemberApiService {
  getOwnDefinedParameters = () =>
    extractList(this.getWithAuth<OwnDefinedParameter[]>('/owndefinedparameters', undefined, { noCache: true }));
}

export const OwnDefinedParametersService = new OwnDefinedParametersApi();
