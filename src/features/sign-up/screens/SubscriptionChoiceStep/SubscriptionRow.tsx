/*
 * Turns one membership into a card and opens its description page with the same formatted price
 * and period, so both places show identical values. The row keeps no selection of its own: the
 * list passes it in and receives changes through two callbacks. It is memoized, so those callbacks
 * need a stable identity for a row to skip rendering.
 */
import { memo } from 'react';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { getPricingPeriod } from '@/ui-kit/rules/pricingPeriod';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MSubscriptionCard } from '../../components/MSubscriptionCard/MSubscriptionCard';

type Props = {
  product: SubscriptionProduct;
  isSelected: boolean;
  /** Selects or deselects the membership. The page with the full description calls `onSelect` instead. */
  onPress: (product: SubscriptionProduct) => void;
  /**
   * Sets the selection outright, with null for none, whereas `onPress` leaves the outcome to the
   * list.
   */
  onSelect: (product: SubscriptionProduct | null) => void;
};

/** A membership in the list. It can be selected here, or on the page with its full description. */
export const SubscriptionRow = memo(function SubscriptionRow({ product, isSelected, onPress, onSelect }: Props) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { name, description, assets, imageBanner, priceWithInterval } = product;
  // The price and its interval may be absent, so each step uses optional access and the formatters
  // can receive undefined.
  const price = getFormattedPrice(priceWithInterval?.price);
  const period = getPricingPeriod(priceWithInterval?.interval?.unit, priceWithInterval?.interval?.numberOf, t);
  return (
    <MSubscriptionCard
      title={name}
      description={description}
      period={period}
      price={price}
      image={assets?.[0]}
      bannerText={imageBanner?.text}
      bannerBackgroundColor={imageBanner?.backgroundColor}
      selected={isSelected}
      onPressSelect={() => onPress(product)}
      onPressReadMore={() =>
        navigate('DescriptionPage', {
          item: product,
          image:
            extractWebCategoryMainImage(product, ImageSelectionOptionsFactory.byWidth(getScreenWidth())) ?? undefined,
          interval: period,
          price,
          selected: isSelected,
          isPriceTop: false,
          // The page reports its new state, so the selection is set and not toggled. True selects
          // this membership and false clears the selection, whatever the list held before.
          onPressSelect: (isNowSelected) => onSelect(isNowSelected ? product : null),
        })
      }
    />
  );
});
