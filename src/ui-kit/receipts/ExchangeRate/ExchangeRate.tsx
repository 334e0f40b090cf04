/*
 * Renders a small round badge with an icon, followed by the exchange rate and its translated
 * caption on one line. It takes no props: the rate comes from the currency formatter hook. It also
 * doesn't decide whether a rate is relevant, so the components that use it, such as
 * `MConfirmTotal`, check for an alternative amount and a currency code first.
 */
import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

/** Shows the exchange rate that was used for amounts in the alternative currency. */
export function ExchangeRate() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const { getExchangeRateAsString } = useCurrencyFormatter();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Icon name="refresh-cw" size={10} color={gray[100]} />
      </View>
      <LightText
        type="secondary2XsRegular"
        numberOfLines={1}
        style={styles.text}
        testID={getTestID('exchange_rate_cost')}
        title={`${getExchangeRateAsString()} ${t('common:exchangeRate')}`}
      />
    </View>
  );
}

/**
 * The badge is a circle because its radius of 9 is half of its 18 by 18 size. The text may shrink,
 * so a long rate is cut off within the row and doesn't push the badge out.
 */
const useStyles = makeStyles((colors) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: 6, justifyContent: 'flex-end' },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 9,
    height: 18,
    justifyContent: 'center',
    width: 18,
  },
  text: { flexShrink: 1 },
}));
