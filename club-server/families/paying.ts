/*
 * Exports an empty list, so spreading it adds no routes.
 */
import type { Route } from '../core/routes';

export const payingRoutes: Route[] = [];
