/*
 * Supplies an empty list, which adds nothing to `routes`.
 */
import type { Route } from '../core/routes';

export const ordersRoutes: Route[] = [];
