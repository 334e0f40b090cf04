import { View } from 'react-native';
import type { ReceiptData } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { AmountRow } from '../AmountRow/AmountRow';
import { ExchangeRate } from '../ExchangeRate/ExchangeRate';

type VatSum = Pick<ReceiptData['vatSums'][number], 'rate'> & Partial<ReceiptData['vatSums'][number]>;
type Props = {
  total: string;
  vatSums?: VatSum[];
  /** The total in the alternative currency. If it is empty, the VAT isn't shown in that currency, either. */
  totalInAlternativePrice?: string;
  /** The currency of `total`. Without it, the exchange rate isn't shown. */
  defaultCurrencyCode?: string;
};

/** A bar with the total of a receipt, and below it the included VAT, with one line per rate. */
export function MReceiptTotalInfo({ total, vatSums = [], totalInAlternativePrice, defaultCurrencyCode }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  const formatAlternativeVat = ({ amount }: VatSum) =>
    totalInAlternativePrice && amount?.amount ? getAlternativeFormattedPrice(amount) : '';
  return (
    <View style={styles.band}>
      <AmountRow
        isTotal
        label={t('subscription:total')}
        amount={total}
        alternativeAmount={totalInAlternativePrice}
        amountTestID={getTestID('receipt_total_info_amount')}
      />
      {vatSums.map((vatSum, index) => (
        <AmountRow
          key={index}
          label={`${t('subscription:includesVat')}${vatSum.rate ? ` (${vatSum.rate}%)` : ''}`}
          amount={vatSum.amount ? getFormattedPrice(vatSum.amount) : ''}
          alternativeAmount={formatAlternativeVat(vatSum)}
          labelTestID={getTestID('receipt_total_info_vat_rate')}
          amountTestID={getTestID('receipt_total_info_vat_value')}
        />
      ))}
      {totalInAlternativePrice && defaultCurrencyCode ? <ExchangeRate /> : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  band: { backgroundColor: colors.black[500], borderRadius: 4, gap: 4, padding: 12 },
}));
