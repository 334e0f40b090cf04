import { SubscriptionAction } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import type { CustomerSubscription } from '@/foundation/models/records';
import { dayjs } from '@/foundation/util/dayjs';
import type { TranslationKey } from '@/translations/tables';

type Facts = Partial<Pick<CustomerSubscription, 'actions' | 'start'>>;
type MenuEntry = { id: SubscriptionAction; text: TranslationKey; hasBadge: boolean };

/** There is nothing to certify before the second day. */
export const isCreatePaymentCertificateEnabled = ({ actions = [], start }: Facts) =>
  actions.includes('CREATE_PAYMENT_CERTIFICATE') &&
  feature(Feature.PAYMENT_CERTIFICATE).enabled &&
  (!start || dayjs().isAfter(start, 'day'));

/** What the member can do with a subscription. */
export const getSubscriptionMenu = (subscription: Facts): MenuEntry[] => {
  const { actions = [] } = subscription;
  const entries: (MenuEntry & { isOffered: boolean })[] = [
    {
      id: SubscriptionAction.CREATE_AVTALEGIRO_CONSENT,
      text: 'profilePage:setupAvtalegiroAgreement',
      hasBadge: true,
      isOffered: actions.includes('CREATE_DIRECTDEBITCONSENT_NO'),
    },
    {
      id: SubscriptionAction.SIGN,
      text: 'profilePage:signContract',
      hasBadge: true,
      isOffered: actions.includes('SIGN_CONTRACT'),
    },
    {
      id: SubscriptionAction.CREATE_PAYMENT_CERTIFICATE,
      text: 'subscription:createPaymentCertificate',
      hasBadge: false,
      isOffered: isCreatePaymentCertificateEnabled(subscription),
    },
  ];
  return entries.filter(({ isOffered }) => isOffered);
};
