import type { AppTexts, BusinessUnit, Currency, ImageAsset, SystemSetting, ThemeConfig, WebCategory } from './records';

/** Everything about an installation that the app stores on the phone. */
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
