import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { readPhoneNumber } from '@/ui-kit/rules/parsePhoneNumber';
import { getTestID } from '@/ui-kit/util/a11y';
import { FieldLabel } from '../LabelledField/FieldLabel';
import { MCountrySelector } from '../MCountrySelector/MCountrySelector';
import { styles } from './fields.styles';
import { PersonField, type PersonFormProps } from './PersonField';

type Props = PersonFormProps & {
  country?: CountryEntry;
  setCountry: (country: CountryEntry) => void;
  /** A code that no country of the list has comes alone. */
  callingCode?: Pick<CountryEntry, 'callingCode'> & Partial<CountryEntry>;
  setCallingCode: (country: CountryEntry) => void;
  /** What the phone's field shows, if that is not what the form holds. */
  shownPhone?: string;
};

/** Where somebody lives, and the number of the phone. */
export function ContactFields({ country, setCountry, callingCode, setCallingCode, shownPhone, ...person }: Props) {
  const { t } = useTranslation();
  const { isLocked, form } = person;
  const enterPhone = (text: string) => {
    const { number, country: numberCountry } = readPhoneNumber(text, callingCode, isLocked('callingCode'));
    if (numberCountry) setCallingCode(numberCountry);
    form.change('phone')(number);
  };
  return (
    <View style={styles.fields}>
      <PersonField {...person} name="street" title="personalData:address" autoComplete="street-address" />
      <PersonField {...person} name="careOf" title="personalData:careOf" />
      <View style={styles.row}>
        <PersonField
          {...person}
          name="postalCode"
          title="personalData:postcode"
          autoComplete="postal-code"
          mainContainerStyle={styles.share}
        />
        <PersonField {...person} name="city" title="personalData:city" mainContainerStyle={styles.share} />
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
            {...person}
            name="phone"
            title="personalData:mobile"
            isLabelled={false}
            autoComplete="tel-national"
            keyboardType="number-pad"
            mainContainerStyle={styles.share}
            onChangeText={enterPhone}
            {...(shownPhone !== undefined && { value: shownPhone })}
          />
        </View>
      </View>
    </View>
  );
}
