import type { SubscriptionOrderItem, SubscriptionProduct } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { MYourCartItem } from '../MYourCartItem/MYourCartItem';
import { OrderedItems } from '../OrderedItem/OrderedItems';
import { getRate } from './getRecurringPriceText';

type Props = {
  yourCartItems: SubscriptionOrderItem[];
  /** They know what an item looks like. */
  subscriptionProducts?: Pick<SubscriptionProduct, 'id' | 'description' | 'assets'>[];
};

export function MYourCartItemList({ yourCartItems, subscriptionProducts = [] }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const isEnglish = useIsEnglish();
  return (
    <OrderedItems title={t('subscription:yourCart')} headingTestID="your_cart">
      {yourCartItems.map(({ id, product, subscription, boundUntil, price, initialPaymentPeriod, payRecurring }) => {
        const sold = subscriptionProducts.find((candidate) => candidate.id === product?.id);
        return (
          <MYourCartItem
            key={id}
            title={subscription?.name}
            description={sold?.description}
            boundUntil={boundUntil && getLocaleDate(boundUntil)}
            price={getFormattedPrice(price)}
            period={
              initialPaymentPeriod &&
              `${getLocaleDate(initialPaymentPeriod.start)} - ${getLocaleDate(initialPaymentPeriod.end)}`
            }
            rate={getRate(payRecurring, getFormattedPrice, isEnglish)}
            image={sold?.assets?.[0]}
          />
        );
      })}
    </OrderedItems>
  );
}
