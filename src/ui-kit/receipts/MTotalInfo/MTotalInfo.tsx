import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import { AmountRow } from '../AmountRow/AmountRow';
import { ExchangeRate } from '../ExchangeRate/ExchangeRate';

type Props = {
  /** The amount to pay today. Like all amounts here, it is a string that includes the currency. */
  total?: string;
  totalText?: string;
  /** If this is missing, no amount is shown in the alternative currency. */
  totalInAlternativePrice?: string;
  /** The total cost, including future payments. If this is missing, only the amount to pay today is shown. */
  totalCost?: string;
  totalCostText?: string;
  totalCostInAlternativePrice?: string;
  hideTotalCostRow?: boolean;
  /** The currency of `total`. Without it, the exchange rate isn't shown. */
  defaultCurrencyCode?: string;
};

/** Shows how much the member pays today, and the total cost. */
export function MTotalInfo({
  total = '',
  totalText,
  totalInAlternativePrice,
  totalCost,
  totalCostText,
  totalCostInAlternativePrice,
  hideTotalCostRow = false,
  defaultCurrencyCode,
}: Props) {
  const { t } = useTranslation('subscription');
  return (
    <View style={styles.block}>
      <AmountRow
        isTotal
        label={totalText || t('payToday')}
        amount={total}
        alternativeAmount={totalInAlternativePrice}
        labelTestID={getTestID('pay_today')}
        amountTestID={getTestID('total_info_amount')}
        alternativeAmountTestID={getTestID('alternative_amount')}
      />
      {!hideTotalCostRow && totalCost ? (
        <AmountRow
          infoIcon={
            <MTooltipIcon
              icon="info"
              iconSize={16}
              tooltipHeight={105}
              tooltipNumberOfLines={4}
              tooltipText={t('totalCostToolTipDescription')}
              tooltipWidth={280}
            />
          }
          label={totalCostText || t('totalCost')}
          amount={totalCost}
          alternativeAmount={totalInAlternativePrice && totalCostInAlternativePrice}
          amountTestID={getTestID('total_info_cost')}
        />
      ) : null}
      {totalInAlternativePrice && defaultCurrencyCode ? <ExchangeRate /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
