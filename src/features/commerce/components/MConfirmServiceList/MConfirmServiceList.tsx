import type { Order, ServiceProduct } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';
import { useTimeLines } from '../ConfirmItems/useFormatDateAndDuration';

type Props = { data?: ServiceProduct[]; orderDetails?: Order | null };

export function MConfirmServiceList({ data, orderDetails }: Props) {
  const { t } = useTranslation();
  const getTimeLines = useTimeLines();
  const getQuantity = (quantity: number) => `${quantity} ${quantity > 1 ? t('services:pcs') : t('services:pc')}`;
  const rows = orderDetails?.serviceItems?.map(({ id, product, price, quantity, duration }) => ({
    id,
    price,
    product: data?.find((known) => known.id === product.id),
    title: product.name,
    subtitles: {
      description: orderDetails.businessUnit?.name ?? '',
      quantity: quantity ? getQuantity(quantity) : '',
    },
    lines: getTimeLines(duration),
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
