import type { ClubSettings } from '../config/clubSettings';
import { useAppSelector } from './hooks';
import type { RootState } from './types';

type SettingsState = {
  app: Pick<RootState['app'], 'systemSettings'>;
  businessUnits: Pick<RootState['businessUnits'], 'businessUnits'>;
};

/** A facility's own value wins, `false` and `null` included; a club that decides nothing leaves it to the caller. */
export const getSetting = <Key extends keyof ClubSettings>(
  { app, businessUnits }: SettingsState,
  key: Key,
  businessUnitId?: number | null,
) => {
  const unit = businessUnitId ? businessUnits.businessUnits?.find(({ id }) => id === businessUnitId) : undefined;
  const isOwn = unit?.settings && key in unit.settings;
  const value = isOwn ? unit.settings[key] : app.systemSettings?.find((setting) => setting.key === key)?.value;
  return value as ClubSettings[Key] | null | undefined; // the server's promise: settings arrive untyped
};

export const useSetting = <Key extends keyof ClubSettings>(key: Key, businessUnitId?: number | null) =>
  useAppSelector((state) => getSetting(state, key, businessUnitId));
