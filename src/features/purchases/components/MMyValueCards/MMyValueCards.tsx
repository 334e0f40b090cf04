/*
 * Lists value cards under a heading, leaving out those that aren't valid. Each card is matched
 * with its product by id, and its balance, price and expiry date are formatted before they are
 * passed on. The same name and price also go into the hint for screen readers, so what is read out
 * agrees with what is shown.
 */
import { View } from 'react-native';
import type { CustomerValueCard, ValueCardProduct } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { MValueCard } from '../MValueCard/MValueCard';
import { SectionHeading } from '../SectionHeading/SectionHeading';

type Props = {
  /**
   * If undefined, only the heading is shown.
   */
  valueCards?: CustomerValueCard[];
  /** Provides the prices and images, which `valueCards` lacks. */
  valueCardProducts: ValueCardProduct[];
  /**
   * Replaces the default heading. `hasTitleIcon` works independently of it.
   */
  title?: string;
  hasTitleIcon?: boolean;
};

/** Lists the member's valid value cards. */
export function MMyValueCards({ valueCards, valueCardProducts, title, hasTitleIcon = true }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();

  // Units take precedence over money. A card with 3 units and an amount of 200 shows only the 3
  // units. With 0 or missing units the amount is used, and if that is also 0 or missing the
  // balance is an empty text.
  const getValueCardBalance = ({ unitsLeft, amountLeft }: CustomerValueCard) => {
    if (unitsLeft) return `${t('profilePage:balance')} - ${unitsLeft} ${t('profilePage:pcs')}`;
    return amountLeft ? `${t('profilePage:balance')} - ${getFormattedPrice(amountLeft)}` : '';
  };
  /** Formats the price of the card's product. If the buyer chose the amount, the product has no price, so the amount
   * left on the card is shown instead. */
  const getPrice = ({ amountLeft }: CustomerValueCard, product?: ValueCardProduct) =>
    product ? getFormattedPrice(product.allowOptionalAmount ? amountLeft : product.price) : '';

  return (
    <View style={{ gap: 16 }}>
      <SectionHeading title={title ?? t('profilePage:myValueCards')} icon={hasTitleIcon ? 'gift' : undefined} />
      {valueCards
        ?.filter(({ isValid }) => isValid)
        .map((card) => {
          const { id, valueCardProduct, validUntil } = card;
          // If the product isn't found, the card is still listed under its own name, but with an
          // empty price and no image.
          const product = valueCardProducts.find((candidate) => candidate.id === valueCardProduct?.id);
          const valueCardName = valueCardProduct?.name ?? '';
          const price = getPrice(card, product);
          return (
            <View
              key={id}
              {...a11yGroup({
                label: valueCardName,
                hint: t('accessibility:valueCardViewHint', {
                  valueCardName,
                  price,
                  validTill: getLocaleDate(validUntil),
                }),
              })}
            >
              <MValueCard
                title={valueCardName}
                balance={getValueCardBalance(card)}
                price={price}
                expiry={getLocaleDate(validUntil, '')}
                image={product?.assets?.[0] ?? null}
              />
            </View>
          );
        })}
    </View>
  );
}
