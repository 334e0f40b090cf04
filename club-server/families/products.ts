/*
 * Provides an empty list that leaves `routes` unchanged.
 */
import type { Route } from '../core/routes';

export const productsRoutes: Route[] = [];
