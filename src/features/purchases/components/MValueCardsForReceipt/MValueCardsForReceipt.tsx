import type { ValueCardOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';

/** Two cards of the same kind may differ in price, and each has its own row. */
export function MValueCardsForReceipt({ valueCardItems = [] }: { valueCardItems?: ValueCardOrderItem[] }) {
  const { t } = useTranslation();
  const rows = valueCardItems.map(({ id, product, validUntil, price }) => ({
    id,
    price,
    lines: {
      name: product?.name ?? '',
      quantity: `1 ${t('subscription:pcs')}`,
      validUntil: validUntil ? `${t('profilePage:validUntilLetterCase')} - ${validUntil}` : '',
    },
  }));
  return <ReceiptItems heading={t('valueCards:valueCards')} kinds="value_cards" kind="value_card" rows={rows} />;
}
