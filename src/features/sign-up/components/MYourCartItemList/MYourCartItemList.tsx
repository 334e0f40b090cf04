/*
 * Combines two sources into MYourCartItem rows: the order items give the name, price and dates,
 * and the subscription products give the description and image. Dates, prices and the recurring
 * rate are turned into text here, so the row component needs no formatters of its own.
 */
import type { SubscriptionOrderItem, SubscriptionProduct } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { MYourCartItem } from '../MYourCartItem/MYourCartItem';
import { OrderedItems } from '../OrderedItem/OrderedItems';
import { getRecurringPriceText } from './getRecurringPriceText';

type Props = {
  yourCartItems: SubscriptionOrderItem[];
  /** The descriptions and images of the items come from these products. */
  subscriptionProducts?: Pick<SubscriptionProduct, 'id' | 'description' | 'assets'>[];
};

/** The memberships in the order that the member is about to pay for. */
export function MYourCartItemList({ yourCartItems, subscriptionProducts = [] }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  // Affects only the recurring rate, where the unit gets a plural ending in English: 3 MONTHS, but
  // 3 MONTH in other languages.
  const isEnglish = useIsEnglish();
  return (
    <OrderedItems title={t('subscription:yourCart')} headingTestID="your_cart">
      {yourCartItems.map(({ id, product, subscription, boundUntil, price, initialPaymentPeriod, payRecurring }) => {
        // Matched by the id of the product, not of the order item or the subscription. If nothing
        // matches, as with the default empty list, the row loses its description and image but
        // keeps its name, price and dates.
        const soldProduct = subscriptionProducts.find((candidate) => candidate.id === product?.id);
        return (
          <MYourCartItem
            key={id}
            title={subscription?.name}
            description={soldProduct?.description}
            boundUntil={boundUntil && getLocaleDate(boundUntil)}
            price={getFormattedPrice(price)}
            period={
              initialPaymentPeriod &&
              `${getLocaleDate(initialPaymentPeriod.start)} - ${getLocaleDate(initialPaymentPeriod.end)}`
            }
            rate={getRecurringPriceText(payRecurring, getFormattedPrice, isEnglish)}
            image={soldProduct?.assets?.[0]}
          />
        );
      })}
    </OrderedItems>
  );
}
