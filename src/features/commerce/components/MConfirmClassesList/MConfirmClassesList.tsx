/*
 * Turns the class items of an order into rows for `ConfirmItems`, with the business unit below the
 * title and the date and duration below the image. Without an order or class items there are no
 * rows, so nothing is rendered.
 */
import type { GroupActivityProduct, Order } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';
import { useFormatDateAndDuration } from '../ConfirmItems/useFormatDateAndDuration';

type Props = {
  /** The products in the order. Only their images are used; everything else comes from `orderDetails`. */
  data?: GroupActivityProduct[];
  orderDetails?: Order | null;
};

export function MConfirmClassesList({ data, orderDetails }: Props) {
  const { t } = useTranslation();
  const formatDateAndDuration = useFormatDateAndDuration();
  // `find` gives undefined until `data` holds the product, so the row doesn't wait for it and only
  // the image is affected.
  const rows = orderDetails?.groupActivityItems?.map(({ id, product, price, duration }) => ({
    id,
    price,
    product: data?.find((candidate) => candidate.id === product.id),
    title: product.name,
    subtitles: { description: orderDetails.businessUnit?.name ?? '' },
    lines: formatDateAndDuration(duration),
  }));
  return (
    <ConfirmItems
      heading={t('orders:yourClasses')}
      headingTestID="your_classes_text"
      rows={rows ?? []}
      rowTestID="class_confirm_item"
    />
  );
}
