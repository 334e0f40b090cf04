import type { ServiceOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';
import { useTimedRows } from '../ReceiptItems/useBookingRows';

type Props = { services?: ServiceOrderItem[]; businessUnit?: string };

export function MServiceItemsForReceipt({ services, businessUnit }: Props) {
  const { t } = useTranslation();
  const rows = useTimedRows(services, businessUnit);
  return <ReceiptItems heading={t('services:services')} kinds="services" kind="service" rows={rows} />;
}
