/*
 * Combines a calling code selector and a number input under one heading. Both values belong to the
 * parent, and nothing is kept here. Typed text goes through `parsePhoneNumber` first, so one edit
 * can change the number and the country together. A country picked from the list goes straight to
 * the parent and leaves the number as it is.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { parsePhoneNumber } from '@/ui-kit/rules/parsePhoneNumber';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MCountrySelector } from '../MCountrySelector/MCountrySelector';
import { MTextInput } from '../MTextInput/MTextInput';

type Props = {
  ref?: Ref<TextInput>;
  /**
   * Null and undefined show as an empty field. A string keeps its leading zeros, which a number
   * can't hold.
   */
  phoneNumber?: string | number | null;
  onChangePhoneNumber: (number: string) => void;
  /** The country whose calling code is selected. */
  countryCode?: CountryEntry | null;
  onChangeCountryCode: (country: CountryEntry) => void;
  errorMessage?: string | null;
  phoneInputDisabled?: boolean;
  countryCodeDisabled?: boolean;
  /**
   * Defaults to true and goes to the input together with the error message.
   */
  isTouched?: boolean;
};

/** The payer's phone number, with a field of its own for the calling code. */
export function MPhoneNumber({
  ref,
  phoneNumber,
  onChangePhoneNumber,
  countryCode,
  onChangeCountryCode,
  errorMessage,
  phoneInputDisabled,
  countryCodeDisabled,
  isTouched = true,
}: Props) {
  const { t } = useTranslation();
  // Used three times: as the visible heading and as the accessibility label of both fields,
  // neither of which shows a label of its own.
  const header = t('personalData:payerMobileNumber');
  const handleNumberChange = (text: string) => {
    // The selected country goes along, with null turned into undefined, and so does the flag that
    // says whether the calling code is locked. The result can carry a country as well as the
    // number.
    const { number, country } = parsePhoneNumber(text, countryCode ?? undefined, countryCodeDisabled);
    if (country) onChangeCountryCode(country); // the text contains the calling code of another country
    // Runs on each change, and after the country callback. The parent can therefore get two calls
    // for one edit and must not let the second undo the first.
    onChangePhoneNumber(number);
  };
  // A single `countryCode` entry supplies the selector's flag and its calling code, so the two
  // always belong together.
  return (
    <View style={styles.block}>
      <LightText
        type="secondaryBaseRegular"
        textAlign="left"
        testID={getTestID('phone_number_header')}
        title={header}
      />
      <View style={styles.row}>
        <View style={styles.callingCode}>
          <MCountrySelector
            label={header}
            isCallingCode
            countryCode={countryCode?.code}
            callingCode={countryCode}
            onSelect={onChangeCountryCode}
            disabled={countryCodeDisabled}
          />
        </View>
        <View style={styles.number}>
          <MTextInput
            ref={ref}
            accessibilityLabel={header}
            disabled={phoneInputDisabled}
            keyboardType="number-pad"
            message={errorMessage}
            onChangeText={handleNumberChange}
            returnKeyType="done"
            testID={getTestID('phone_number_input')}
            touched={isTouched}
            value={String(phoneNumber ?? '')}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The two fields share a row from a width of 295 (150 + 15 + 130). In a wider row, the number
 * takes up the rest, because it alone can grow.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  callingCode: { width: 150 },
  /** Wraps below the calling code on small phones, so that the whole number is visible. */
  number: { flexBasis: 130, flexGrow: 1 },
});
