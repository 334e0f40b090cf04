import { VYR_ZORVAT_URL } from '../config/settings';
import type { AppUrlRestModel } from '../models/records';
import { BaseApiService, extractList } from './BaseApiService';

class VyrZorvatApi extends BaseApiService {
  getAppUrl = (appCode: string) => extractList(this.get<AppUrlRestModel>('/apps', { appCode }));
}

/** The app directory: finds the API URL and the app id that belong to a club's code. */
export const VyrZorvatService = new VyrZorvatApi(VYR_ZORVAT_URL);
