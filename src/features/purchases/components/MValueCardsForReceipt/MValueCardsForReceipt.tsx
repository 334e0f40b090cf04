import type { ValueCardOrderItem } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';

/** Lists the value cards of an order. Each card has its own row, because the prices of two cards of the same product
 * can differ. */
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
  return (
    <ReceiptItems
      heading={t('valueCards:valueCards')}
      testIdPlural="value_cards"
      testIdSingular="value_card"
      rows={rows}
    />
  );
}
