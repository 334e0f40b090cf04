import type { ConsentType, InstallationMessage } from '../models/records';
import { path } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { ClubApiService } from './ClubApiService';

class ConsentTypesApi extends ClubApiService {
  getConsentTypes = (businessUnit: number) =>
    extractDataFromResponse(this.get<ConsentType[]>('/consenttypes', { businessUnit }));

  getConsentDetails = (businessUnit: number, consentId: number) =>
    extractDataFromResponse(this.get<InstallationMessage[]>(path`/consents/${consentId}`, { businessUnit }));
}

export const ConsentTypesService = new ConsentTypesApi();
