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

export const routes: Route[] = [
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
