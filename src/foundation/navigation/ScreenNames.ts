import { homeRoutes, loginRoutes } from './routeGroups';

/** The tabs with what they hold, and the pages before the login. */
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
const names = [...otherRoutes, ...loginRoutes, ...homeRoutes];

export type ScreenName = (typeof names)[number];
/** Each route's name is its own key, and the name under which analytics knows its screen. */
export const ScreenNames = Object.fromEntries(names.map((name) => [name, name])) as { [Name in ScreenName]: Name };
