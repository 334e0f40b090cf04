/*
 * Turns the service items of an order into rows for `ConfirmItems`, with the business unit and
 * quantity below the title and the date and duration below the image. Without service items,
 * nothing is rendered.
 */
import type { Order, ServiceProduct } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';
import { useFormatDateAndDuration } from '../ConfirmItems/useFormatDateAndDuration';

type Props = {
  /** The products in the order. Only their images are used; everything else comes from `orderDetails`. */
  data?: ServiceProduct[];
  orderDetails?: Order | null;
};

export function MConfirmServiceList({ data, orderDetails }: Props) {
  const { t } = useTranslation();
  const formatDateAndDuration = useFormatDateAndDuration();
  // Picks the word by number: 1 takes `services:pc`, 2 takes `services:pcs`. The rows below don't
  // call this for a quantity of 0 or a missing one, but use an empty text instead.
  const getQuantity = (quantity: number) => `${quantity} ${quantity > 1 ? t('services:pcs') : t('services:pc')}`;
  const rows = orderDetails?.serviceItems?.map(({ id, product, price, quantity, duration }) => ({
    id,
    price,
    product: data?.find((candidate) => candidate.id === product.id),
    title: product.name,
    subtitles: {
      description: orderDetails.businessUnit?.name ?? '',
      quantity: quantity ? getQuantity(quantity) : '',
    },
    lines: formatDateAndDuration(duration),
  }));
  return (
    <ConfirmItems
      heading={t('services:yourService')}
      headingTestID="your_services_text"
      rows={rows ?? []}
      rowTestID="service_confirm_item"
    />
  );
}
