/*
 * Combines a subscription with its product from the store into the props of one card. The hooks
 * run once in the component, and the returned function uses only their results, so the list can
 * call it for each row. The same price and interval go to the card and to the description page,
 * which keeps the two consistent.
 */
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { CustomerSubscription } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { getInterval } from '../../rules/getInterval';
import { getSubscriptionMenu } from '../../rules/subscriptionMenu';
import { getSubscriptionStatus } from '../../rules/subscriptionStatus';

/** Returns a function that creates the props of `MSubscription` from a subscription and its product. */
export function useGetSubscriptionProps() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const products = useAppSelector((state) => state.products.subscriptionProducts);
  const alternativeCurrencyType = Boolean(useSetting('alternativeCurrencyType'));

  return (subscription: CustomerSubscription) => {
    // Stays undefined if the products haven't loaded or don't include this one. The card then
    // still has its name, dates and price from the subscription, but no image.
    const product = products.find(({ id }) => id === subscription.subscriptionProduct?.id);
    const price = getFormattedPrice(subscription.price);
    const interval = getInterval(t, product);
    const openDescription = () => {
      // Without the product there is nothing to describe, so the press does nothing.
      if (!product) return;
      // Picked on press to suit the full width of the screen, whereas the card takes the product's
      // first asset.
      const image = extractWebCategoryMainImage(product, ImageSelectionOptionsFactory.byWidth(getScreenWidth()));
      // `isPriceTop` hides the button for selecting the product, which the member already has.
      navigate('DescriptionPage', { item: product, image: image ?? undefined, interval, price, isPriceTop: true });
    };
    // `menuEnabled` uses the same rule that fills the drawer, so the menu is enabled only if it
    // has at least one entry.
    return {
      title: subscription.subscriptionProduct?.name ?? '',
      businessUnit: subscription.businessUnit?.name,
      boundUntil: getLocaleDate(subscription.boundUntil),
      debitedUntil: getLocaleDate(subscription.debitedUntil),
      price,
      interval,
      status: getSubscriptionStatus(subscription),
      menuEnabled: getSubscriptionMenu(subscription).length > 0,
      image: product?.assets?.[0] ?? null,
      alternativeCurrencyType,
      freezePeriod: subscription.freeze?.period,
      onPressReadMore: openDescription,
    };
  };
}
