/*
 * Contributes an empty list, so `routes` gains no endpoints here.
 */
import type { Route } from '../core/routes';

export const consentsRoutes: Route[] = [];
