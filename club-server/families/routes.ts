/*
 * Joins the route lists of all families into one flat list.
 */
import type { Route } from '../core/routes';
import { classesRoutes } from './classes';
import { consentsRoutes } from './consents';
import { installationRoutes } from './installation';
import { loginRoutes } from './login';
import { membersRoutes } from './members';
import { ordersRoutes } from './orders';
import { pagesRoutes } from './pages';
import { payingRoutes } from './paying';
import { productsRoutes } from './products';

/**
 * The lists are copied when this module loads, so a route added to a family's array afterwards
 * doesn't show up here.
 */
export const routes: Route[] = [
  ...loginRoutes,
  ...installationRoutes,
  ...membersRoutes,
  ...classesRoutes,
  ...productsRoutes,
  ...ordersRoutes,
  ...payingRoutes,
  ...consentsRoutes,
  ...pagesRoutes,
];
