import type { InstallationMessage } from '../models/records';
import { path } from './address';
import { extractList } from './BaseApiService';
import { ClubApiService } from './ClubApiService';

class MessagesApi extends ClubApiService {
  getMessage = (type: string, businessUnit?: number | null) =>
    extractList(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit: businessUnit || undefined }));
}

export const MessagesService = new MessagesApi();
