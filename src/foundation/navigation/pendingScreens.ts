import type { ScreenName } from './ScreenNames';

/** Routes whose screen is still to be built, one a line. Until then they show one shared plain view, as do the tabs
 * that `tabScreens.ts` gives it. */
export const pendingScreens: ScreenName[] = ['MySubscriptions', 'Transactions', 'PurchaseDetails'];
