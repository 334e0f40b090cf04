import type { AppInfoRestModel, BookingResource } from '../models/records';
import { BaseApiService, extractList, extractRecord } from './BaseApiService';
import { joinUrl, path } from './urls';

class AppsApi extends BaseApiService {
  getAppInfo = (api3Url: string, appId: number, noCache = false) =>
    extractRecord(this.get<AppInfoRestModel>(joinUrl(api3Url, path`/apps/${appId}`), undefined, { noCache }));

  getAppResources = (api3Url: string, appId: number, noCache = false) =>
    extractList(this.get<BookingResource[]>(joinUrl(api3Url, path`/apps/${appId}/resources`), undefined, { noCache }));
}

/** Requests the data of any club, not only of the current one. Each call therefore passes the URL of the club's API. */
export const AppsService = new AppsApi('');
