import { VYR_ZORVAT_URL } from '../config/settings';
import type { AppUrlRestModel } from '../models/records';
import { BaseApiService, extractList } from './BaseApiService';

class VyrZorvatApi extends BaseApiService {
  getAppUrl = (appCode: string) => extractList(this.get<AppUrlRestModel>('/apps', { appCode }));
}

/** The app directory: finds the API URL that belongs to an installation code. */
export const VyrZorvatService = new VyrZorvatApi(VYR_ZORVAT_URL);
