import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useAppCurrency } from '@/foundation/store/useAppCurrency';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';
import { parseAmount } from './parseAmount';

type Props = {
  /** Any value selects the large layout, which is meant for a product's own page. */
  screen?: string;
  /** The entered amount in minor units, such as cents. */
  optionalAmount?: number;
  setOptionalAmount: (amount?: number) => void;
  /** True if the amount is missing, which shows an error. */
  optionalAmountValidation?: boolean;
  setOptionalAmountValidation: (isMissing: boolean) => void;
  /** Whether the value card has been selected, which locks the amount. */
  selected?: boolean;
  maxLength?: number;
  /** Defaults to the club's own currency. */
  currency?: string;
};

/** The field in which the buyer of a value card enters its value. */
export function MValueCardEditablePrice({
  screen,
  optionalAmount,
  setOptionalAmount,
  optionalAmountValidation: isAmountMissing = false,
  setOptionalAmountValidation,
  selected: isLocked = false,
  maxLength,
  currency,
}: Props) {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const appCurrency = useAppCurrency();
  const [typedText, setTypedText] = useState('');
  const styles = useStyles();
  // Undefined if the currency is written after the amount.
  const prefix = appCurrency.getPrefixCurrencyCode(currency);
  const isCurrencyFirst = currency ? Boolean(prefix) : appCurrency.getDefaultCurrencyDisplayPosition() === 'BEFORE';
  const currencyText = currency
    ? (prefix ?? appCurrency.getSuffixCurrencyCode(currency))
    : appCurrency.getDefaultCurrencyCode();
  // Shown instead of the typed text if the parent has set another amount.
  const amountText = optionalAmount ? String(optionalAmount / 100) : '';
  const label = t('valueCards:enterAmount');
  const currencyLabel = (
    <LightText type={screen ? 'primaryXlBold' : 'primarySmBold'} numberOfLines={1} title={currencyText} />
  );
  const handleChange = (text: string) => {
    setTypedText(text);
    setOptionalAmount(parseAmount(text));
    setOptionalAmountValidation(text === '');
  };
  return (
    <View style={styles.block}>
      <LightText
        accessible={false}
        type={screen ? 'secondaryBaseRegular' : 'secondary3XsRegular'}
        testID={getTestID('enter_amount_text')}
        title={label}
      />
      <View style={styles.row}>
        {isCurrencyFirst && currencyLabel}
        <TextInput
          {...a11yTextInput({ label })}
          allowFontScaling={false}
          editable={!isLocked}
          inputMode="numeric"
          maxLength={maxLength}
          onChangeText={handleChange}
          returnKeyType="done"
          style={[
            styles.field,
            screen ? styles.large : styles.compact,
            { textAlign: isCurrencyFirst ? 'left' : 'right' },
          ]}
          testID={getTestID('editable_price_field')}
          value={parseAmount(typedText) === optionalAmount ? typedText : amountText}
        />
        {!isCurrencyFirst && currencyLabel}
      </View>
      {isAmountMissing ? (
        <MText
          type="secondarySmRegular"
          color={accent[300]}
          numberOfLines={1}
          testID={getTestID('enter_amount_error_text')}
          title={t('common:enterAnAmount')}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors, fonts) => ({
  block: { width: '100%' },
  row: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  field: {
    ...noOutline,
    backgroundColor: colors.gray[200],
    borderColor: colors.primary[100],
    borderRadius: 2,
    borderWidth: 1,
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.primaryBold,
    minWidth: 0,
    paddingHorizontal: 8,
    paddingVertical: 0,
  },
  large: { fontSize: 28, height: 44 },
  compact: { fontSize: 16, height: 28 },
}));
