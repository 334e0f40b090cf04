/*
 * Lists the items of a cart in up to four sections: value cards, services, classes and events. The
 * order supplies the items, while the products, looked up by id, add descriptions, images and
 * banners. The component keeps no state of its own: removing an item calls the handler of that
 * item's section, and the list changes once the parent passes in another order. Sections without
 * items are left out, so an empty cart shows no headings.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { VALUE_CARD_LIST_IMAGE_WIDTH } from '@/foundation/config/constants';
import { extractGroupActivityMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { Order, OrderItem, Product } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MCartItem } from '@/ui-kit/cards/MCartItem/MCartItem';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { CartItemKind, getPricePerUnit } from '../../rules/cartItems';

type Props = {
  order: Order;
  valueCardProducts: Product[];
  serviceProducts: Product[];
  groupActivityProducts: Product[];
  eventsProducts: Product[];
  onRemoveValueCardBooking: (item: OrderItem) => void;
  onRemoveServiceBooking: (item: OrderItem) => void;
  onRemoveGroupActivityBooking: (item: OrderItem) => void;
  onRemoveEventBooking: (item: OrderItem) => void;
};
/**
 * Holds what differs between the kinds of items, so that `renderItem` can treat them alike.
 */
type Section = {
  key: string;
  kind: CartItemKind;
  title: string;
  /** The unit of the price, such as "per pc." Undefined for items without a quantity. */
  period?: string;
  data: OrderItem[];
  /**
   * May lack an item's product; the item then appears with the name and price from the order
   * alone.
   */
  products: Product[];
  onRemove: (item: OrderItem) => void;
};

const RENDITION = ImageSelectionOptionsFactory.byWidth(VALUE_CARD_LIST_IMAGE_WIDTH);

export function MCartItemList({ order, ...props }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  // The array order is the order on the screen. `period` also decides whether a quantity is passed
  // on: a service with quantity 3 gets the text "3", while a class, whose section has no `period`,
  // gets none even if its item has a quantity.
  const sections: Section[] = [
    {
      key: 'value-card',
      kind: CartItemKind.VALUE_CARD,
      title: t('valueCards:valueCards'),
      data: order.valueCardItems ?? [],
      products: props.valueCardProducts,
      onRemove: props.onRemoveValueCardBooking,
    },
    {
      key: 'service',
      kind: CartItemKind.SERVICE,
      title: t('services:services'),
      period: t('services:perPc'),
      data: order.serviceItems ?? [],
      products: props.serviceProducts,
      onRemove: props.onRemoveServiceBooking,
    },
    {
      key: 'group-activity',
      kind: CartItemKind.GROUP_ACTIVITY,
      title: t('groupActivity:classes'),
      data: order.groupActivityItems ?? [],
      products: props.groupActivityProducts,
      onRemove: props.onRemoveGroupActivityBooking,
    },
    {
      key: 'event',
      kind: CartItemKind.EVENT,
      title: t('events:events'),
      period: t('events:perPc'),
      data: order.eventItems ?? [],
      products: props.eventsProducts,
      onRemove: props.onRemoveEventBooking,
    },
  ];
  // The filter on `sections` is needed because SectionList would render a header for an empty
  // section too.
  return (
    <SectionList
      contentContainerStyle={styles.list}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, section }) => {
        // Searches only the products of the item's own section. The name in the order wins over
        // the product's name, and the title is empty if both are missing.
        const product = section.products.find(({ id }) => id === item.product.id);
        // Depends on the kind as well as on the item. A missing price is passed on as it is,
        // without being formatted.
        const price = getPricePerUnit(section.kind, item);
        return (
          <View style={styles.item}>
            <MCartItem
              screen="cart"
              selected
              id={item.id}
              orderId={order.id}
              title={item.product.name || product?.name || ''}
              description={product?.description}
              period={section.period}
              price={price && getFormattedPrice(price)}
              quantity={section.period && String(item.quantity)}
              image={extractGroupActivityMainImage(product, RENDITION)}
              bannerText={product?.imageBanner?.text}
              bannerBackgroundColor={product?.imageBanner?.backgroundColor}
              removeCartItemFromOrder={() => section.onRemove(item)}
            />
          </View>
        );
      }}
      renderSectionHeader={({ section: { title } }) => (
        <LightText
          {...a11yHeader({ label: title, hint: t('accessibility:cartSectionHeaderHint', { section: title }) })}
          type="primarySmBoldUpper"
          numberOfLines={1}
          style={styles.heading}
          testID={getTestID('cart_section_header_text')}
          title={title}
        />
      )}
      sections={sections.filter(({ data }) => data.length > 0)}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
    />
  );
}

const styles = StyleSheet.create({
  list: { ...readableWidth, paddingBottom: 20, paddingHorizontal: 24 },
  heading: { marginTop: 24 },
  /** Leaves room for the remove button, which sticks out above the card. */
  item: { marginTop: 20 },
});
