/*
 * Builds the entries of the settings page from a fixed table of routes, icons and translation
 * keys. On each call, the feature switches and the two arguments decide whether the transactions
 * and the entrance are listed. The other entries pass the filter unconditionally, and the order of
 * the table is kept.
 */
import { Feature, feature } from '@/foundation/config/features';
import type { RouteParams } from '@/foundation/navigation/routeParams';
import type { ScreenName } from '@/foundation/navigation/ScreenNames';
import type { TranslationKey } from '@/translations/tables';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';

type SettingsEntry = {
  /**
   * Also the key by which `getSettingsEntries` looks up whether the entry is shown.
   */
  route: ScreenName;
  params?: RouteParams['PreferredFacilities'];
  icon: IconName;
  title: TranslationKey;
  hint: TranslationKey;
  testID?: string;
};

/**
 * The array is shared by all calls. `filter` returns a new one, so callers get their own list but
 * the same entry objects.
 */
const entries: SettingsEntry[] = [
  {
    route: 'EditProfile',
    icon: 'user',
    title: 'common:personalData',
    hint: 'accessibility:personalDataTabHint',
    testID: 'editPersonalDataPage',
  },
  {
    route: 'AccountInfo',
    icon: 'smartphone',
    title: 'common:accountAndSecurity',
    hint: 'accessibility:accountInfoTabHint',
    testID: 'accountInfoTab',
  },
  {
    route: 'PreferredFacilities',
    params: { navigateFrom: 'settings', title: '' },
    icon: 'map-pin',
    title: 'preferredFacility:preferredFacilities',
    hint: 'accessibility:preferredFacilitiesTabHint',
  },
  {
    route: 'PaymentDetails',
    icon: 'credit-card',
    title: 'common:paymentDetails',
    hint: 'accessibility:paymentDetailsTabHint',
  },
  {
    route: 'Transactions',
    icon: 'text-box-check-outline',
    title: 'transactions:transactions',
    hint: 'accessibility:transactionsTabHint',
    testID: 'transaction_option',
  },
  { route: 'BtConnect', icon: 'bluetooth', title: 'common:entrance', hint: 'accessibility:entranceTabHint' },
  {
    route: 'AgreementsConsents',
    icon: 'clipboard',
    title: 'common:agreementsConsents',
    hint: 'accessibility:agreementsTabHint',
  },
  {
    route: 'MySubscriptions',
    icon: 'award',
    title: 'common:mySubscriptions',
    hint: 'accessibility:mySubscriptionsTabHint',
  },
  { route: 'MyValueCards', icon: 'gift', title: 'profilePage:myValueCards', hint: 'accessibility:myValueCardsTabHint' },
];

/** Returns the entries of the settings page. Leaves out the transactions if the club shows neither receipts nor
 * invoices. */
export const getSettingsEntries = (showsReceipts: boolean, showsInvoices: boolean) => {
  const isShown: Partial<Record<ScreenName, boolean>> = {
    Transactions: feature(Feature.TRANSACTIONS).enabled && (showsReceipts || showsInvoices),
    BtConnect: feature(Feature.ENTRANCES).enabled,
  };
  // Routes without a condition give undefined and stay. A false has to survive the fallback, which
  // `??` ensures and `||` would not.
  return entries.filter(({ route }) => isShown[route] ?? true);
};
