import { View } from 'react-native';
import { VALUE_CARD_LIST_IMAGE_WIDTH } from '@/foundation/config/constants';
import { extractGroupActivityMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { ValueCardProduct } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { MCartItem } from '@/ui-kit/cards/MCartItem/MCartItem';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = {
  data?: ValueCardProduct[];
  /** The currency of the amounts that the buyer can enter for some value cards. */
  currency?: string;
  /** Becomes true when a value card has been added to the cart. The amounts that the buyer entered are then cleared. */
  addedToCart: boolean;
  pressReadMore: (product: ValueCardProduct) => void;
  onSelect: (product: ValueCardProduct, amount?: number) => void;
};

/** The list of value cards for sale, each with a button that adds the card to the cart. */
export function MValueCardProductList({ data, currency, addedToCart, pressReadMore, onSelect }: Props) {
  const { getFormattedPrice } = useCurrencyFormatter();
  return (
    <View style={{ gap: 16 }}>
      {data?.map((product) => (
        <View key={product.id} testID={getTestID('value_card_item')}>
          <MCartItem
            title={product.name}
            description={product.description ?? ''}
            price={product.price ? getFormattedPrice(product.price) : ''}
            image={extractGroupActivityMainImage(
              product,
              ImageSelectionOptionsFactory.byWidth(VALUE_CARD_LIST_IMAGE_WIDTH),
            )}
            bannerText={product.imageBanner?.text ?? ''}
            bannerBackgroundColor={product.imageBanner?.backgroundColor}
            selected={false} // hides the frame
            allowOptionalAmount={product.allowOptionalAmount}
            currency={currency}
            resetPrice={addedToCart} // clears the amount that the buyer has entered
            onPressReadMore={() => pressReadMore(product)}
            onPressSelect={(amount) => onSelect(product, amount)}
          />
        </View>
      ))}
    </View>
  );
}
