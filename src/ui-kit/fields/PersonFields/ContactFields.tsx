/*
 * Lays out the address and phone fields and keeps no state of its own: values come from `form` and
 * the two country props, and changes go back through `form` and the two setters. The text fields
 * share `personProps`, which brings the form, the locks and the test ids. The phone number is
 * split over two controls, a calling code selector and a text field, and typing in the text field
 * can update both.
 */
import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { parsePhoneNumber } from '@/ui-kit/rules/parsePhoneNumber';
import { getTestID } from '@/ui-kit/util/a11y';
import { FieldLabel } from '../LabelledField/FieldLabel';
import { MCountrySelector } from '../MCountrySelector/MCountrySelector';
import { styles } from './fields.styles';
import { PersonField, type PersonFormProps } from './PersonField';

type Props = PersonFormProps & {
  country?: CountryEntry;
  setCountry: (country: CountryEntry) => void;
  /** The country of the calling code. If no country in the list has that code, only `callingCode` is set. */
  callingCode?: Pick<CountryEntry, 'callingCode'> & Partial<CountryEntry>;
  /**
   * Called when the member picks a code in the list, and also while typing, if the phone text
   * itself contains a calling code.
   */
  setCallingCode: (country: CountryEntry) => void;
  /** Shown in the phone field instead of the form's value, for example to leave out leading zeros. */
  displayedPhone?: string;
};

/** The fields for a person's address and phone number. */
export function ContactFields({
  country,
  setCountry,
  callingCode,
  setCallingCode,
  displayedPhone,
  ...personProps
}: Props) {
  const { t } = useTranslation();
  const { isLocked, form } = personProps;
  // Replaces the change handler that `PersonField` creates, because `PersonField` spreads its
  // remaining props last. For the same reason `value` is passed only if `displayedPhone` is
  // defined: an explicit undefined would hide the form's value, while an empty string is shown as
  // it is.
  const handlePhoneChange = (text: string) => {
    // The lock is passed along because the text may name another country, and a locked calling
    // code has its selector disabled too.
    const { number, country: numberCountry } = parsePhoneNumber(text, callingCode, isLocked('callingCode'));
    if (numberCountry) setCallingCode(numberCountry); // the text contains the calling code of another country
    // The form gets the parsed number, not the raw text, so its rules and `onSubmit` work with the
    // number alone.
    form.createChangeHandler('phone')(number);
  };
  return (
    <View style={styles.fields}>
      <PersonField {...personProps} name="street" title="personalData:address" autoComplete="street-address" />
      <PersonField {...personProps} name="careOf" title="personalData:careOf" />
      <View style={styles.row}>
        <PersonField
          {...personProps}
          name="postalCode"
          title="personalData:postcode"
          autoComplete="postal-code"
          mainContainerStyle={styles.share}
        />
        <PersonField {...personProps} name="city" title="personalData:city" mainContainerStyle={styles.share} />
      </View>
      <View testID={getTestID('country_picker')}>
        <FieldLabel title={t('personalData:country')} />
        <MCountrySelector
          label={t('personalData:country')}
          countryCode={country?.code}
          disabled={isLocked('country')}
          onSelect={setCountry}
        />
      </View>
      <View>
        <FieldLabel title={t('personalData:mobile')} />
        <View style={styles.row}>
          <View style={styles.callingCode}>
            <MCountrySelector
              label={t('personalData:mobile')}
              isCallingCode
              callingCode={callingCode}
              countryCode={callingCode?.code}
              disabled={isLocked('callingCode')}
              onSelect={setCallingCode}
            />
          </View>
          <PersonField
            {...personProps}
            name="phone"
            title="personalData:mobile"
            isLabelled={false}
            autoComplete="tel-national"
            keyboardType="number-pad"
            mainContainerStyle={styles.share}
            onChangeText={handlePhoneChange}
            {...(displayedPhone !== undefined && { value: displayedPhone })}
          />
        </View>
      </View>
    </View>
  );
}
