import type { RouteParams } from './routeParams';

/** Where the class schedule is. The time makes every call's parameters new, so that the schedule hears of each. */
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
