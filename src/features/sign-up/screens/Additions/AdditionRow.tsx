/*
 * Turns one offered addition into a card for the sign-up step. It keeps no state: the parent
 * passes the quantity in, and each press goes back to the parent through `onAdd` or `onRemove`,
 * after which the new quantity arrives as a prop. The same price and price label are shown on the
 * card and handed to the description page, so the two agree.
 */
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { ProductAddition } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { getPricingPeriod } from '@/ui-kit/rules/pricingPeriod';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MAdditionCard } from '../../components/MAdditionCard/MAdditionCard';
import { getButtonType, getSelectOption } from '../../rules/additions';

type Props = {
  offer: ProductAddition;
  isMember: boolean;
  /** Suggested additions have no label, and a price per unit. */
  isSuggestion?: boolean;
  /**
   * How many times this addition occurs in the buyer's selection. 0 means that it isn't selected.
   */
  quantity: number;
  /**
   * Adds one more of the addition, so it serves both the select button and the plus button.
   */
  onAdd: (offer: ProductAddition) => void;
  onRemove: (offer: ProductAddition) => void;
};

export function AdditionRow({ offer, isMember, isSuggestion = false, quantity, onAdd, onRemove }: Props) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { addition } = offer;
  // An addition may come without a price. Both values are then undefined, and the formatters below
  // have to cope with that.
  const { interval, price } = addition.priceWithInterval ?? {};
  // The select option is looked up per offer and membership, so the same offer can be mandatory
  // for a member and optional for a newcomer, or the reverse. A mandatory addition is shown as
  // selected even at quantity 0.
  const isMandatory = Boolean(getSelectOption(offer, isMember)?.mandatory);
  const priceLabel = isSuggestion ? t('subscription:prPc') : getPricingPeriod(interval?.unit, interval?.numberOf, t);
  return (
    <MAdditionCard
      title={addition.name}
      description={addition.description}
      label={isSuggestion ? undefined : t(isMandatory ? 'subscription:addition' : 'subscription:optional')}
      priceLabel={priceLabel}
      price={getFormattedPrice(price)}
      buttonType={getButtonType(offer, isMember, quantity > 0)}
      quantity={addition.productType === 'ARTICLE' ? String(quantity) : undefined}
      image={addition.assets?.[0]}
      bannerText={addition.imageBanner?.text}
      bannerBackgroundColor={addition.imageBanner?.backgroundColor}
      selected={isMandatory || quantity > 0}
      onPressSelect={() => (quantity > 0 ? onRemove(offer) : onAdd(offer))}
      onPressPlus={() => onAdd(offer)}
      onPressMinus={() => onRemove(offer)}
      onPressReadMore={() =>
        navigate('DescriptionPage', {
          item: addition,
          image:
            extractWebCategoryMainImage(addition, ImageSelectionOptionsFactory.byWidth(getScreenWidth())) ?? undefined,
          interval: priceLabel,
          price: getFormattedPrice(price),
          isPriceTop: true, // hides the page's select button
        })
      }
    />
  );
}
