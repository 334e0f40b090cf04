import { VYR_ZORVAT_URL } from '../config/settings';
import type { AppUrlRestModel } from '../models/records';
import { BaseApiService, extractList } from './BaseApiService';

class VyrZorvatApi extends BaseApiService {
  getAppUrl = (appCode: string) => extractList(this.get<AppUrlRestModel>('/apps', { appCode }));
}

/** The directory that knows where each installation lives. */
export const VyrZorvatService = new VyrZorvatApi(VYR_ZORVAT_URL);
