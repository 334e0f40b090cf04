import type { Club } from '../core/club';
import type { Settings } from '../seed/settings';

const appId = 20;

/** What holds at a facility: its own settings beat the installation's, `false` included. */
export const settingsAt = (club: Club, facility?: number): Settings => ({
  ...club.records.app.get(appId).settings,
  ...club.records.facilities.find(facility)?.settings,
});
