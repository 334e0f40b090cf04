import type { Club } from '../core/club';
import type { Settings } from '../seed/settings';

const appId = 20;

/** Returns the club's settings, overridden by the facility's own settings. */
export const getSettings = (club: Club, facilityId?: number): Settings => ({
  ...club.records.app.get(appId).settings,
  ...club.records.facilities.find(facilityId)?.settings,
});
