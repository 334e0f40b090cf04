import type { OwnDefinedParameter } from '../models/records';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class OwnDefinedParametersApi extends MemberApiService {
  getOwnDefinedParameters = () =>
    extractDataFromResponse(
      this.getWithAuth<OwnDefinedParameter[]>('/owndefinedparameters', undefined, { noCache: true }),
    );
}

export const OwnDefinedParametersService = new OwnDefinedParametersApi();
