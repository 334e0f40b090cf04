import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useAppCurrency } from '@/foundation/store/useAppCurrency';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';
import { toAmount } from './parseAmount';

type Props = {
  /** Any value makes the large form, for the page of one product. */
  screen?: string;
  /** In minor units. */
  optionalAmount?: number;
  setOptionalAmount: (amount?: number) => void;
  optionalAmountValidation?: boolean;
  setOptionalAmountValidation: (isMissing: boolean) => void;
  /** Chosen already: the amount stays. */
  selected?: boolean;
  maxLength?: number;
  /** Where it is not the club's own. */
  currency?: string;
};

/** Where the buyer of a value card says what it shall be worth. */
export function MValueCardEditablePrice({
  screen,
  optionalAmount,
  setOptionalAmount,
  optionalAmountValidation = false,
  setOptionalAmountValidation,
  selected = false,
  maxLength,
  currency,
}: Props) {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const club = useAppCurrency();
  const [typed, setTyped] = useState('');
  const styles = useStyles();
  const prefix = club.getPrefixCurrencyCode(currency);
  const isBefore = currency ? Boolean(prefix) : club.getDefaultCurrencyDisplayPosition() === 'BEFORE';
  const currencyText = currency ? (prefix ?? club.getSuffixCurrencyCode(currency)) : club.getDefaultCurrencyCode();
  const held = optionalAmount ? String(optionalAmount / 100) : '';
  const label = t('valueCards:enterAmount');
  const unit = <LightText type={screen ? 'primaryXlBold' : 'primarySmBold'} numberOfLines={1} title={currencyText} />;
  const change = (text: string) => {
    setTyped(text);
    setOptionalAmount(toAmount(text));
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
        {isBefore && unit}
        <TextInput
          {...a11yTextInput({ label })}
          allowFontScaling={false}
          editable={!selected}
          inputMode="numeric"
          maxLength={maxLength}
          onChangeText={change}
          returnKeyType="done"
          style={[styles.field, screen ? styles.large : styles.compact, { textAlign: isBefore ? 'left' : 'right' }]}
          testID={getTestID('editable_price_field')}
          value={toAmount(typed) === optionalAmount ? typed : held}
        />
        {!isBefore && unit}
      </View>
      {optionalAmountValidation ? (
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
