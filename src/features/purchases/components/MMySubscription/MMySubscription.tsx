/*
 * Renders one card for each subscription, under an optional heading. Each card combines two
 * sources: the subscription gives the name, dates and price, and the product with the same id
 * gives the description and image. Dates and prices are formatted here, so the card receives
 * finished texts. Presses on a card come back with the whole subscription.
 */
import { View } from 'react-native';
import type { CustomerSubscription, SubscriptionProduct } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { getPriceRate } from '../../rules/getPriceRate';
import { MMySubscriptionCard } from '../MMySubscriptionCard/MMySubscriptionCard';
import { SectionHeading } from '../SectionHeading/SectionHeading';

type Props = {
  subscriptions: CustomerSubscription[];
  /** Provides the descriptions and images, which `subscriptions` lacks. */
  subscriptionProducts: SubscriptionProduct[];
  onPressReadMore: (subscription: CustomerSubscription) => void;
  /**
   * Called with the subscription whose action button was pressed. Without this function, a press
   * does nothing.
   */
  onPressActionButton?: (subscription: CustomerSubscription) => void;
  showHeading?: boolean;
  /**
   * Takes precedence over the actions: if true, no card gets a button, even if a signature is
   * still required.
   */
  hideActionButtons?: boolean;
};

/**
 * One of the two listed actions is enough. A subscription with other actions, an empty list or no
 * list at all gives false.
 */
const requiresAction = ({ actions }: CustomerSubscription) =>
  actions?.some((action) => action === 'SIGN_CONTRACT' || action === 'CREATE_DIRECTDEBITCONSENT_NO') ?? false;

/** Lists the member's subscriptions. A subscription that still requires an action, such as a signature, gets a
 * button. */
export function MMySubscription({
  subscriptions,
  subscriptionProducts,
  onPressReadMore,
  onPressActionButton,
  showHeading = true,
  hideActionButtons = false,
}: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const isEnglish = useIsEnglish();
  return (
    <View style={{ gap: 16 }}>
      {showHeading && <SectionHeading title={t('profilePage:mySubscription')} icon="shopping-bag" />}
      {subscriptions.map((subscription) => {
        const { id, subscriptionProduct, boundUntil, debitedUntil, price, terminationTime } = subscription;
        // The product may be absent from the list. The card then still appears with its name,
        // dates and rate, but has no product description and its image is null.
        const product = subscriptionProducts.find((candidate) => candidate.id === subscriptionProduct?.id);
        return (
          <MMySubscriptionCard
            key={id}
            title={subscriptionProduct?.name ?? ''}
            description={getSimpleTextFormatWithRegex(product?.description)}
            image={product?.assets?.[0] ?? null}
            boundUntil={getLocaleDate(boundUntil, '')}
            debitedUntil={getLocaleDate(debitedUntil, '')}
            rate={getPriceRate(getFormattedPrice(price), terminationTime, isEnglish)}
            showActionButton={!hideActionButtons && requiresAction(subscription)}
            onPressReadMore={() => onPressReadMore(subscription)}
            onPressActionButton={() => onPressActionButton?.(subscription)}
          />
        );
      })}
    </View>
  );
}
