import type { ConsentType, InstallationMessage } from '../models/records';
import { path } from './address';
import { extractList } from './BaseApiService';
import { ClubApiService } from './ClubApiService';

class ConsentTypesApi extends ClubApiService {
  getConsentTypes = (businessUnit: number) => extractList(this.get<ConsentType[]>('/consenttypes', { businessUnit }));

  getConsentDetails = (businessUnit: number, consentId: number) =>
    extractList(this.get<InstallationMessage[]>(path`/consents/${consentId}`, { businessUnit }));
}

export const ConsentTypesService = new ConsentTypesApi();
