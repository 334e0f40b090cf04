import type { RouteParams } from './routeParams';

/** Returns the arguments of `navigate` that open the class schedule. The timestamp makes the parameters of every call
 * different, so that the schedule reacts even if it is already open. */
export const getNavigationArgsForClassesPage = (
  webCategoryId?: number | null,
  title = '',
  page?: 'FILTER',
  withTimestamp = true,
): ['ClassesStack', NonNullable<RouteParams['ClassesStack']>] => [
  'ClassesStack',
  {
    screen: 'Classes',
    params: {
      ...(webCategoryId && { webCategoryId }),
      title,
      ...(page && { page }),
      ...(withTimestamp && { navigatedTimestamp: Date.now() }),
    },
  },
];
