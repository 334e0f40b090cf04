/*
 * Formats an order's outstanding amount in two ways, as the normal and the alternative price, and
 * passes both to `MTotalInfo` with the cost row hidden.
 */
import type { Order } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MTotalInfo } from '@/ui-kit/receipts/MTotalInfo/MTotalInfo';

/**
 * `isPaidLater` changes only the label, not the amount. When it is false, `totalText` is undefined
 * and the label is left to `MTotalInfo`.
 */
type Props = { order: Order; isPaidLater?: boolean };

/** Shows the amount that is left to pay for an order that has no receipt yet. */
export function LeftToPay({ order: { leftToPay }, isPaidLater = false }: Props) {
  const { t } = useTranslation('subscription');
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  return (
    <MTotalInfo
      total={getFormattedPrice(leftToPay)}
      totalText={isPaidLater ? t('total') : undefined}
      totalInAlternativePrice={getAlternativeFormattedPrice(leftToPay)}
      hideTotalCostRow
      defaultCurrencyCode={leftToPay?.currency}
    />
  );
}
