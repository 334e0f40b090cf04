/*
 * Shows the booked group activities of a receipt. The shared hook turns the order items into rows,
 * and the shared list renders them under a translated heading with test IDs for classes.
 */
import type { GroupActivityOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';
import { useBookingRows } from '../ReceiptItems/useBookingRows';

/**
 * Both are optional and go to `useBookingRows` without a default.
 */
type Props = { groupActivities?: GroupActivityOrderItem[]; businessUnit?: string };

export function MGroupActivityItemsForReceipt({ groupActivities, businessUnit }: Props) {
  const { t } = useTranslation();
  const rows = useBookingRows(groupActivities, businessUnit);
  return (
    <ReceiptItems heading={t('groupActivity:classes')} testIdPlural="classes" testIdSingular="class" rows={rows} />
  );
}
