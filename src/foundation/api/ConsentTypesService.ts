/*
 * Fetches a business unit's consent types and the messages that describe one consent, without a
 * token.
 */
import type { ConsentType, InstallationMessage } from '../models/records';
import { extractList } from './BaseApiService';
import { ClubApiService } from './ClubApiService';
import { path } from './urls';

class ConsentTypesApi extends ClubApiService {
  getConsentTypes = (businessUnit: number) => extractList(this.get<ConsentType[]>('/consenttypes', { businessUnit }));

  /**
   * Gives a list, even for a single consent: the details come as messages.
   */
  getConsentDetails = (businessUnit: number, consentId: number) =>
    extractList(this.get<InstallationMessage[]>(path`/consents/${consentId}`, { businessUnit }));
}

export const ConsentTypesService = new ConsentTypesApi();
