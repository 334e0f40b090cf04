import type { ScreenName } from './ScreenNames';

/** Routes whose screen is still to be built, one a line. Until then they show one shared plain view, as do the tabs
 * that `tabScreens.ts` gives it. */
export const pendingScreens: ScreenName[] = ['Subscription', 'MySubscriptions', 'Transactions', 'PurchaseDetails'];
export const pendingScreens: ScreenName[] = [
  'GroupActivityFilter',
  'GroupClassFilter',
  'MySubscriptions',
  'Transactions',
  'PurchaseDetails',
  'PaymentDetails',
  'PaymentResult',
];
