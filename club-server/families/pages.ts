import type { Route } from '../core/routes';

/** The pages on which a member pays, registers and signs: `get('/pages/payment/{page}', open, …)`. */
export const pagesRoutes: Route[] = [];
