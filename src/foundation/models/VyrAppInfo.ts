import { joinAddress } from '../api/urls';
import { DEFAULT_APP_NAME } from '../config/constants';
import { isRecord } from '../util/isRecord';
import type { AppData } from './AppData';
import type { AppInfoRestModel, AppUrlRestModel } from './records';

const noTexts = { appSlogan: null, loginGreeting: null, usernamePlaceholder: null };

/** What came in is kept on the device, where one entry that is none would break every start. */
const listOf = <Entry>(entries: Entry[] | undefined): Entry[] =>
  Array.isArray(entries) ? entries.filter(isRecord) : [];

/** Gathers what the app directory, the installation and the device say of an installation into one `AppData`. */
export class VyrAppInfo {
  private api3Url: string | null = null;
  private appId: number | null = null;
  private info: Omit<AppData, 'api3Url' | 'appId'> = this.fill({});

  /** The directory names the installation's root; its API lies below. */
  useAppUrlRestModelToPopulateValues(answer: AppUrlRestModel | null) {
    const [first] = answer ?? [];
    this.api3Url = first?.api3Url ? joinAddress(first.api3Url, 'api/ver3') : null;
    this.appId = first?.appId || null;
    return this;
  }

  useAppInfoRestModelToPopulateValues(answer: Partial<AppInfoRestModel>) {
    this.info = this.fill({
      ...answer,
      lightThemeConfig: answer.themes?.light,
      darkThemeConfig: answer.themes?.dark,
      systemSettings: answer.appSettings,
    });
    return this;
  }

  useAppDataToPopulateValues(stored: Partial<AppData>) {
    this.info = this.fill(stored);
    return this.setAddress(stored.api3Url, stored.appId);
  }

  setAddress(api3Url?: string | null, appId?: number | null) {
    this.api3Url = api3Url || null;
    this.appId = appId || null;
    return this;
  }

  /** Null while the installation cannot be reached: its address or its app id is missing. */
  toAppData(): AppData | null {
    return this.api3Url && this.appId ? { api3Url: this.api3Url, appId: this.appId, ...this.info } : null;
  }

  private fill(known: Partial<AppData>): Omit<AppData, 'api3Url' | 'appId'> {
    return {
      appName: known.appName || DEFAULT_APP_NAME,
      lightThemeConfig: known.lightThemeConfig || {},
      darkThemeConfig: known.darkThemeConfig || {},
      assets: listOf(known.assets),
      texts: known.texts || noTexts,
      systemSettings: listOf(known.systemSettings),
      businessUnits: listOf(known.businessUnits),
      webCategories: listOf(known.webCategories),
      currency: known.currency || {},
    };
  }
}
