/*
 * Turns order items into MOtherItem rows, formatting the prices and finding each image by the id
 * of the product. An item without a matching addition is still listed, just without an image.
 */
import type { OrderItem, ProductAddition } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MOtherItem } from '../MOtherItem/MOtherItem';
import { OrderedItems } from '../OrderedItem/OrderedItems';

type Props = {
  otherItems: OrderItem[];
  /** The images of the items come from these additions. */
  productAdditions?: { addition: Pick<ProductAddition['addition'], 'id' | 'assets'> }[];
};

/** The articles and value cards in the order that the member is about to pay for. */
export function MOtherItemList({ otherItems, productAdditions = [] }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  // The price of an item covers its whole quantity, so it is divided to get the price of one
  // piece: an amount of 30000 for 3 pieces is formatted as 10000. The currency is kept by the
  // spread. A missing price or a quantity of 0 gives a dash, which also avoids a division by zero.
  const formatUnitPrice = ({ price, quantity }: OrderItem) =>
    price && quantity
      ? `${getFormattedPrice({ ...price, amount: price.amount / quantity })} / ${t('subscription:pcs')}`
      : '-';
  return (
    <OrderedItems title={t('subscription:otherItems')} headingTestID="other_item">
      {otherItems.map((item) => (
        <MOtherItem
          key={item.id}
          title={item.product?.name}
          quantity={String(item.quantity)}
          price={getFormattedPrice(item.price)}
          rate={formatUnitPrice(item)}
          image={productAdditions.find(({ addition }) => addition.id === item.product?.id)?.addition.assets?.[0]}
        />
      ))}
    </OrderedItems>
  );
}
