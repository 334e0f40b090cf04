import type { AppTexts, BusinessUnit, Currency, ImageAsset, SystemSetting, ThemeConfig, WebCategory } from './records';

/** The data of a club, as the app stores it on the phone. Code names call a club "installation" or "provider": one club
 * chain's server with its settings for the app. Its "provider code" is the code that members enter. */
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
