import { joinUrl } from '../api/urls';
import { DEFAULT_APP_NAME } from '../config/constants';
import { isRecord } from '../util/isRecord';
import type { AppData } from './AppData';
import type { AppInfoRestModel, AppUrlRestModel } from './records';

const emptyTexts = { appSlogan: null, loginGreeting: null, usernamePlaceholder: null };

/** Drops entries that aren't objects. The list is saved on the phone, so a single null entry would cause an error every
 * time the app starts. */
const keepRecords = <Entry>(entries: Entry[] | undefined): Entry[] =>
  Array.isArray(entries) ? entries.filter(isRecord) : [];

/** Builds a club's `AppData` from the responses of the app directory and the club's server, or from the data stored on
 * the phone. The methods that begin with `use` are not hooks. */
export class VyrAppInfo {
  private api3Url: string | null = null;
  private appId: number | null = null;
  private info: Omit<AppData, 'api3Url' | 'appId'> = this.completeInfo({});

  /** The app directory returns the URL of the club's server, so the API's path is added. */
  useAppUrlRestModelToPopulateValues(response: AppUrlRestModel | null) {
    const [first] = response ?? [];
    this.api3Url = first?.api3Url ? joinUrl(first.api3Url, 'api/ver3') : null;
    this.appId = first?.appId || null;
    return this;
  }

  useAppInfoRestModelToPopulateValues(response: Partial<AppInfoRestModel>) {
    this.info = this.completeInfo({
      ...response,
      lightThemeConfig: response.themes?.light,
      darkThemeConfig: response.themes?.dark,
      systemSettings: response.appSettings,
    });
    return this;
  }

  useAppDataToPopulateValues(stored: Partial<AppData>) {
    this.info = this.completeInfo(stored);
    return this.setInstallation(stored.api3Url, stored.appId);
  }

  setInstallation(api3Url?: string | null, appId?: number | null) {
    this.api3Url = api3Url || null;
    this.appId = appId || null;
    return this;
  }

  /** Returns null if the API's URL or the app id is missing. */
  toAppData(): AppData | null {
    return this.api3Url && this.appId ? { api3Url: this.api3Url, appId: this.appId, ...this.info } : null;
  }

  private completeInfo(partialData: Partial<AppData>): Omit<AppData, 'api3Url' | 'appId'> {
    return {
      appName: partialData.appName || DEFAULT_APP_NAME,
      lightThemeConfig: partialData.lightThemeConfig || {},
      darkThemeConfig: partialData.darkThemeConfig || {},
      assets: keepRecords(partialData.assets),
      texts: partialData.texts || emptyTexts,
      systemSettings: keepRecords(partialData.systemSettings),
      businessUnits: keepRecords(partialData.businessUnits),
      webCategories: keepRecords(partialData.webCategories),
      currency: partialData.currency || {},
    };
  }
}
