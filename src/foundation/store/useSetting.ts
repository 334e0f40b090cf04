import type { ClubSettings } from '../config/clubSettings';
import { useAppSelector } from './hooks';
import type { RootState } from './types';

type SettingsState = {
  app: Pick<RootState['app'], 'systemSettings'>;
  businessUnits: Pick<RootState['businessUnits'], 'businessUnits'>;
};

/** Returns the value of a setting: the facility's own value if it has one (even `false` or `null`), otherwise the
 * club's. Returns undefined if neither has one. */
export const getSetting = <Key extends keyof ClubSettings>(
  { app, businessUnits }: SettingsState,
  key: Key,
  businessUnitId?: number | null,
) => {
  const unit = businessUnitId ? businessUnits.businessUnits?.find(({ id }) => id === businessUnitId) : undefined;
  const hasOwnValue = unit?.settings && key in unit.settings;
  const value = hasOwnValue ? unit.settings[key] : app.systemSettings?.find((setting) => setting.key === key)?.value;
  return value as ClubSettings[Key] | null | undefined; // settings arrive untyped
};

export const useSetting = <Key extends keyof ClubSettings>(key: Key, businessUnitId?: number | null) =>
  useAppSelector((state) => getSetting(state, key, businessUnitId));
