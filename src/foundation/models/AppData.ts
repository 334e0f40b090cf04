import type { AppTexts, BusinessUnit, Currency, ImageAsset, SystemSetting, ThemeConfig, WebCategory } from './records';

/** The data of a club, as the app stores it on the phone. A club is a chain of facilities with its own server and
 * settings.
 *
 * Some names in the code call a club "installation" or "provider". The "provider code" is what members enter to select
 * their club. */
export type AppData = {
  api3Url: string;
  appId: number;
  appName: string;
  lightThemeConfig: ThemeConfig;
  darkThemeConfig: ThemeConfig;
  assets: ImageAsset[];
  texts: AppTexts;
  systemSettings: SystemSetting[];
  businessUnits: BusinessUnit[];
  webCategories: WebCategory[];
  currency: Partial<Currency>;
};
