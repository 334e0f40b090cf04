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
  /** Empty where the club has no alternative currency: then no amount is shown in one. */
  totalInAlternativePrice?: string;
  defaultCurrencyCode?: string;
};

export function MReceiptTotalInfo({ total, vatSums = [], totalInAlternativePrice, defaultCurrencyCode }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  const getAlternativeVat = ({ amount }: VatSum) =>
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
          alternativeAmount={getAlternativeVat(vatSum)}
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
