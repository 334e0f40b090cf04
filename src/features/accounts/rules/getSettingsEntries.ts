import { Feature, feature } from '@/foundation/config/features';
import type { RouteParams } from '@/foundation/navigation/routeParams';
import type { ScreenName } from '@/foundation/navigation/ScreenNames';
import type { TranslationKey } from '@/translations/tables';
import type { IconName } from '@/ui-kit/pictures/TurningIcon/TurningIcon';

/** The second stands in another set than the rest. */
export type SettingsIcon = IconName | 'text-box-check-outline';
type SettingsEntry = {
  route: ScreenName;
  params?: RouteParams['PreferredFacilities'];
  icon: SettingsIcon;
  title: TranslationKey;
  /** The key of what a screen reader says; that of its hint ends in "Hint". */
  spoken: TranslationKey;
  testID?: string;
};

const entries: SettingsEntry[] = [
  {
    route: 'EditProfile',
    icon: 'user',
    title: 'common:personalData',
    spoken: 'accessibility:personalDataTab',
    testID: 'editPersonalDataPage',
  },
  {
    route: 'AccountInfo',
    icon: 'smartphone',
    title: 'common:accountAndSecurity',
    spoken: 'accessibility:accountInfoTab',
    testID: 'accountInfoTab',
  },
  {
    route: 'PreferredFacilities',
    params: { navigateFrom: 'settings', title: '' },
    icon: 'map-pin',
    title: 'preferredFacility:preferredFacilities',
    spoken: 'accessibility:preferredFacilitiesTab',
  },
  {
    route: 'PaymentDetails',
    icon: 'credit-card',
    title: 'common:paymentDetails',
    spoken: 'accessibility:paymentDetailsTab',
  },
  {
    route: 'Transactions',
    icon: 'text-box-check-outline',
    title: 'transactions:transactions',
    spoken: 'accessibility:transactionsTab',
    testID: 'transaction_option',
  },
  { route: 'BtConnect', icon: 'bluetooth', title: 'common:entrance', spoken: 'accessibility:entranceTab' },
  {
    route: 'AgreementsConsents',
    icon: 'clipboard',
    title: 'common:agreementsConsents',
    spoken: 'accessibility:agreementsTab',
  },
  {
    route: 'MySubscriptions',
    icon: 'award',
    title: 'common:mySubscriptions',
    spoken: 'accessibility:mySubscriptionsTab',
  },
  { route: 'MyValueCards', icon: 'gift', title: 'profilePage:myValueCards', spoken: 'accessibility:myValueCardsTab' },
];

/** What the menu leads to, in its order; without receipts and invoices there are no transactions to see. */
export const getSettingsEntries = (showsReceipts: boolean, showsInvoices: boolean) => {
  const isShown: Partial<Record<ScreenName, boolean>> = {
    Transactions: feature(Feature.TRANSACTIONS).enabled && (showsReceipts || showsInvoices),
    BtConnect: feature(Feature.ENTRANCES).enabled,
  };
  return entries.filter(({ route }) => isShown[route] ?? true);
};
