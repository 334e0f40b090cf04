import type { GroupActivityOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';
import { useTimedRows } from '../ReceiptItems/useBookingRows';

type Props = { groupActivities?: GroupActivityOrderItem[]; businessUnit?: string };

export function MGroupActivityItemsForReceipt({ groupActivities, businessUnit }: Props) {
  const { t } = useTranslation();
  const rows = useTimedRows(groupActivities, businessUnit);
  return <ReceiptItems heading={t('groupActivity:classes')} kinds="classes" kind="class" rows={rows} />;
}
