import type { AppTexts, BusinessUnit, Currency, ImageAsset, SystemSetting, ThemeConfig, WebCategory } from './records';

/** The installation as the app keeps it on the device. */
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
