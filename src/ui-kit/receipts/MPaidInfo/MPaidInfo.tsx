/*
 * Draws a coloured band with the total in bold, followed by one `AmountRow` per payment. The total
 * is already a formatted string, whereas the payments hold raw amounts that are formatted here.
 * The alternative total doubles as the switch for the second currency in the payment rows.
 */
import { View } from 'react-native';
import type { ReceiptData } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { AmountRow } from '../AmountRow/AmountRow';

type Props = {
  total: string;
  payments?: ReceiptData['payments'];
  /** The total in the alternative currency. If it is empty, the payments aren't shown in that currency, either. */
  totalInAlternativePrice?: string;
};

/** Shows how much was paid, in total and with each payment method. */
export function MPaidInfo({ total, payments = [], totalInAlternativePrice }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  // If `totalInAlternativePrice` is empty, the `&&` passes on that empty value, the alternative
  // formatter isn't called, and `AmountRow` leaves out its second line. With a total of "100 kr"
  // and "9 EUR", a payment of 40 kr gets a second line too. The rows set no test id for the
  // alternative amount, so `AmountRow` reuses the one of the main amount.
  return (
    <View style={styles.band}>
      <AmountRow
        isTotal
        label={t('subscription:paidToday')}
        amount={total}
        alternativeAmount={totalInAlternativePrice}
        amountTestID={getTestID('paid_info_amount')}
      />
      {payments.map(({ id, paymentMethod, amount }) => (
        <AmountRow
          key={id}
          label={paymentMethod}
          amount={getFormattedPrice(amount)}
          alternativeAmount={totalInAlternativePrice && getAlternativeFormattedPrice(amount)}
          labelTestID={getTestID('paid_info_payment_item_method')}
          amountTestID={getTestID('paid_info_payment_item_price')}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  band: { backgroundColor: colors.primary[100], borderRadius: 4, gap: 4, padding: 12 },
}));
