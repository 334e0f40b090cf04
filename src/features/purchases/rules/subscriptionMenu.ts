import { Feature, feature } from '@/foundation/config/features';
import type { CustomerSubscription } from '@/foundation/models/records';
import { dayjs } from '@/foundation/util/dayjs';
import type { TranslationKey } from '@/translations/tables';

export enum MenuAction {
  SIGN,
  CREATE_AVTALEGIRO_CONSENT,
  CREATE_PAYMENT_CERTIFICATE,
}
type Facts = Partial<Pick<CustomerSubscription, 'actions' | 'start'>>;
type MenuEntry = { id: MenuAction; text: TranslationKey; hasBadge: boolean };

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
      id: MenuAction.CREATE_AVTALEGIRO_CONSENT,
      text: 'profilePage:setupAvtalegiroAgreement',
      hasBadge: true,
      isOffered: actions.includes('CREATE_DIRECTDEBITCONSENT_NO'),
    },
    {
      id: MenuAction.SIGN,
      text: 'profilePage:signContract',
      hasBadge: true,
      isOffered: actions.includes('SIGN_CONTRACT'),
    },
    {
      id: MenuAction.CREATE_PAYMENT_CERTIFICATE,
      text: 'subscription:createPaymentCertificate',
      hasBadge: false,
      isOffered: isCreatePaymentCertificateEnabled(subscription),
    },
  ];
  return entries.filter(({ isOffered }) => isOffered);
};
