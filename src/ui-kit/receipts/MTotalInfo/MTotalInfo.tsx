import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import { AmountRow } from '../AmountRow/AmountRow';
import { ExchangeRate } from '../ExchangeRate/ExchangeRate';

type Props = {
  /** All amounts are finished texts. */
  total?: string;
  totalText?: string;
  /** Without it no amount shows in the other currency. */
  totalInAlternativePrice?: string;
  /** What is paid over time; without it the second row is left out. */
  totalCost?: string;
  totalCostText?: string;
  totalCostInAlternativePrice?: string;
  hideTotalCostRow?: boolean;
  defaultCurrencyCode?: string;
};

/** What is paid today, and what it costs in all. */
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
          explanation={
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
