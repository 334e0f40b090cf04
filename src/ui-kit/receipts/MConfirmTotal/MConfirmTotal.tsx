/*
 * Draws a dark band with a label on one side and one or two amounts on the other. The amounts
 * arrive as formatted strings and are shown as they are, the main one above the alternative one.
 * While `loading` is set, a spinner takes their place, but the label stays. The exchange rate
 * below depends on the alternative amount and the currency code, not on `loading`.
 */
import { type DimensionValue, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yText, getTestID } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import { ExchangeRate } from '../ExchangeRate/ExchangeRate';

type Props = {
  label: string;
  total: string;
  /** Shows a spinner instead of the amount while it is being calculated. */
  loading?: boolean;
  /** Empty if the club has no alternative currency. */
  totalInAlternativePrice?: string;
  /** The currency of `total`. Without it, the exchange rate isn't shown. */
  defaultCurrencyCode?: string;
};

/** Shows the price of a booking or the total of an order. */
export function MConfirmTotal({ label, total, loading = false, totalInAlternativePrice, defaultCurrencyCode }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // A share of the band's width. The row is aligned to the band's end, so the unused part stays
  // free at its start.
  const width: DimensionValue = getResponsiveSize('75%', '60%', '35%');
  // Drops a missing or empty alternative amount, so that it doesn't leave a blank line: `['100
  // kr', '']` becomes `['100 kr']`, while `['100 kr', '9 EUR']` gives two lines in that order.
  const amounts = [total, totalInAlternativePrice].filter(Boolean);
  // The condition for `ExchangeRate` ends in `null` because a bare `&&` could leave an empty
  // string as a child of the `View`, and React Native expects strings to be inside a text
  // component.
  return (
    <View {...a11yText({ hint: t('accessibility:confirmTotalLabelHint', { price: total }) })} style={styles.band}>
      <View style={[styles.row, { width }]}>
        <LightText
          type="secondaryBaseBold"
          numberOfLines={1}
          testID={getTestID('confirm_total_label')}
          title={label.toUpperCase()}
        />
        {loading ? (
          <SpinningIcon name="loader" size={20} color={primary[200]} isRotating />
        ) : (
          <View style={styles.amounts}>
            {amounts.map((amount) => (
              <LightText
                key={amount}
                type="secondaryBaseBold"
                numberOfLines={1}
                textAlign="right"
                testID={getTestID('confirm_total_amount')}
                title={amount}
              />
            ))}
          </View>
        )}
      </View>
      {totalInAlternativePrice && defaultCurrencyCode ? <ExchangeRate /> : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  band: { backgroundColor: colors.black[500], borderRadius: 4, gap: 8, padding: 12 },
  row: { alignSelf: 'flex-end', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  amounts: { flexShrink: 1 },
}));
