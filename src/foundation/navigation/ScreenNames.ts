import { homeRoutes, loginRoutes } from './routeGroups';

/** The tabs, the screens in them, and the pages of the startup. */
const otherRoutes = [
  'ExploreStack',
  'ClassesStack',
  'MyBookingsStack',
  'InfoStack',
  'ProfileStack',
  'Explore',
  'Classes',
  'MyBookings',
  'Info',
  'Profile',
  'Loading',
  'InstallationSelection',
] as const;
const routeNames = [...otherRoutes, ...loginRoutes, ...homeRoutes];

export type ScreenName = (typeof routeNames)[number];
/** All route names. Analytics reports screens by these names, too. */
export const ScreenNames = Object.fromEntries(routeNames.map((name) => [name, name])) as { [Name in ScreenName]: Name };
