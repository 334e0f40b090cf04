import { SubscriptionAction } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import type { CustomerSubscription } from '@/foundation/models/records';
import { dayjs } from '@/foundation/util/dayjs';
import type { TranslationKey } from '@/translations/tables';

type SubscriptionFields = Partial<Pick<CustomerSubscription, 'actions' | 'start'>>;
type MenuEntry = { id: SubscriptionAction; text: TranslationKey; hasBadge: boolean };

/** Returns whether the member can request a certificate of what they have paid for a subscription. This is possible at
 * the earliest on the day after the subscription starts. */
export const isCreatePaymentCertificateEnabled = ({ actions = [], start }: SubscriptionFields) =>
  actions.includes('CREATE_PAYMENT_CERTIFICATE') &&
  feature(Feature.PAYMENT_CERTIFICATE).enabled &&
  (!start || dayjs().isAfter(start, 'day'));

/** Returns the entries of a subscription's menu: everything that the member can do with the subscription now. */
export const getSubscriptionMenu = (subscription: SubscriptionFields): MenuEntry[] => {
  const { actions = [] } = subscription;
  const entries: (MenuEntry & { isAvailable: boolean })[] = [
    {
      id: SubscriptionAction.CREATE_AVTALEGIRO_CONSENT,
      text: 'profilePage:setupAvtalegiroAgreement',
      hasBadge: true,
      isAvailable: actions.includes('CREATE_DIRECTDEBITCONSENT_NO'),
    },
    {
      id: SubscriptionAction.SIGN,
      text: 'profilePage:signContract',
      hasBadge: true,
      isAvailable: actions.includes('SIGN_CONTRACT'),
    },
    {
      id: SubscriptionAction.CREATE_PAYMENT_CERTIFICATE,
      text: 'subscription:createPaymentCertificate',
      hasBadge: false,
      isAvailable: isCreatePaymentCertificateEnabled(subscription),
    },
  ];
  return entries.filter(({ isAvailable }) => isAvailable);
};
