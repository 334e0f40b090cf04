import type { GroupActivityProduct, Order } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';
import { useTimeLines } from '../ConfirmItems/useFormatDateAndDuration';

type Props = { data?: GroupActivityProduct[]; orderDetails?: Order | null };

export function MConfirmClassesList({ data, orderDetails }: Props) {
  const { t } = useTranslation();
  const getTimeLines = useTimeLines();
  const rows = orderDetails?.groupActivityItems?.map(({ id, product, price, duration }) => ({
    id,
    price,
    product: data?.find((known) => known.id === product.id),
    title: product.name,
    subtitles: { description: orderDetails.businessUnit?.name ?? '' },
    lines: getTimeLines(duration),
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
