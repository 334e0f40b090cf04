/*
 * Shows the booked services of a receipt. It shares its row hook and its list with the group
 * activities, and differs in the heading and the test IDs.
 */
import type { ServiceOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';
import { useBookingRows } from '../ReceiptItems/useBookingRows';

/**
 * Both are optional and go to `useBookingRows` without a default.
 */
type Props = { services?: ServiceOrderItem[]; businessUnit?: string };

export function MServiceItemsForReceipt({ services, businessUnit }: Props) {
  const { t } = useTranslation();
  const rows = useBookingRows(services, businessUnit);
  return <ReceiptItems heading={t('services:services')} testIdPlural="services" testIdSingular="service" rows={rows} />;
}
