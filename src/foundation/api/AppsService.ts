import type { AppInfoRestModel, BookingResource } from '../models/records';
import { BaseApiService, extractList, extractRecord } from './BaseApiService';
import { joinAddress, path } from './urls';

class AppsApi extends BaseApiService {
  getAppInfo = (api3Url: string, appId: number, noCache = false) =>
    extractRecord(this.get<AppInfoRestModel>(joinAddress(api3Url, path`/apps/${appId}`), undefined, { noCache }));

  getAppResources = (api3Url: string, appId: number, noCache = false) =>
    extractList(
      this.get<BookingResource[]>(joinAddress(api3Url, path`/apps/${appId}/resources`), undefined, { noCache }),
    );
}

/** It asks installations that the app may not have chosen yet, so each call names the whole address. */
export const AppsService = new AppsApi('');
