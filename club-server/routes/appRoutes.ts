import type { Route } from '../core/router';
import { classesRoutes } from './classes';
import { consentsRoutes } from './consents';
import { eventsRoutes } from './events';
import { installationRoutes } from './installation';
import { loginRoutes } from './login';
import { membersRoutes } from './members';
import { ordersRoutes } from './orders';
import { pagesRoutes } from './pages';
import { payingRoutes } from './paying';
import { productsRoutes } from './products';
import { servicesRoutes } from './services';

/** The routes of the API and of the web pages that the app opens. If several match a request, the first one is used. */
export const appRoutes: Route[] = [
  ...loginRoutes,
  ...installationRoutes,
  ...membersRoutes,
  ...classesRoutes,
  ...servicesRoutes,
  ...eventsRoutes,
  ...productsRoutes,
  ...ordersRoutes,
  ...payingRoutes,
  ...consentsRoutes,
  ...pagesRoutes,
];
