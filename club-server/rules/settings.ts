import type { Club } from '../core/club';
import type { App } from '../records';
import type { Settings } from '../seed/settings';

const appId = 20;
export const appOf = ({ records }: Club): App => records.app.get(appId);

/** What holds at a facility: its own settings beat the installation's, `false` included. */
export const settingsAt = (club: Club, facility?: number): Settings => ({
  ...appOf(club).settings,
  ...club.records.facilities.find(facility)?.settings,
});
