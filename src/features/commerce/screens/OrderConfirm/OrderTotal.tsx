import type { Order, ValueCardReservation } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MDiscountInfo } from '@/ui-kit/receipts/MDiscountInfo/MDiscountInfo';
import { getReservedAmount } from '../../rules/getAmountDue';

type Props = {
  order: Order;
  reservations: ValueCardReservation[];
  amountDue: number;
  /** The code of the coupon that was applied on this page, or an empty string. */
  couponCode: string;
};

/** The discounts from value cards and a coupon, and the total. `amountDue` is the order's `leftToPay`, minus the
 * reserved value cards. */
export function OrderTotal({ order: { leftToPay, couponDiscount }, reservations, amountDue, couponCode }: Props) {
  const { t } = useTranslation('subscription');
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const total = { amount: amountDue, currency: leftToPay.currency };
  const [firstCard] = reservations;
  return (
    <>
      {firstCard && (
        <MDiscountInfo
          title={`${reservations.length} ${t('valueCardsAdded')}`}
          amount={`-${getFormattedPrice({
            amount: getReservedAmount(reservations),
            currency: firstCard.amountUsed.currency,
          })}`}
        />
      )}
      {couponDiscount.amount !== 0 && (
        <MDiscountInfo
          title={
            couponCode ? t('couponCodeAddedSuccessfullyWithCode', { couponCode }) : t('couponCodeAddedSuccessfully')
          }
          amount={`-${getFormattedPrice(couponDiscount)}`}
        />
      )}
      <MConfirmTotal
        label={t('total')}
        total={getFormattedPrice(total)}
        totalInAlternativePrice={getAlternativeFormattedPrice(total)}
        defaultCurrencyCode={leftToPay.currency}
      />
    </>
  );
}
