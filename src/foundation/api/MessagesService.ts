/*
 * Fetches the club's messages of a given type, without a token.
 */
import type { InstallationMessage } from '../models/records';
import { extractList } from './BaseApiService';
import { ClubApiService } from './ClubApiService';
import { path } from './urls';

class MessagesApi extends ClubApiService {
  /**
   * Null and 0 both become undefined, so neither is sent as a business unit.
   */
  getMessage = (type: string, businessUnit?: number | null) =>
    extractList(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit: businessUnit || undefined }));
}

export const MessagesService = new MessagesApi();
