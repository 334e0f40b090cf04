import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { FieldLabel } from '@/ui-kit/fields/LabelledField/FieldLabel';
import { MCountrySelector } from '@/ui-kit/fields/MCountrySelector/MCountrySelector';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { getTestID } from '@/ui-kit/util/a11y';
import { useStyles } from './fields.styles';
import { ProfileField } from './ProfileField';
import type { useEditProfile } from './useEditProfile';

type Props = Pick<
  ReturnType<typeof useEditProfile>,
  'callingCode' | 'country' | 'form' | 'isLocked' | 'setCallingCode' | 'setCountry'
>;

const MAX_DIGITS = 9;

export function ContactFields({ callingCode, country, form, isLocked, setCallingCode, setCountry }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.fields}>
      <ProfileField {...{ form, isLocked }} name="street" title="personalData:address" autoComplete="street-address" />
      <ProfileField
        {...{ form, isLocked }}
        name="careOf"
        title="personalData:careOf"
        testID={getTestID('careOfInput')}
      />
      <View style={styles.row}>
        <ProfileField
          {...{ form, isLocked }}
          name="postalCode"
          title="personalData:postcode"
          autoComplete="postal-code"
          mainContainerStyle={styles.share}
        />
        <ProfileField {...{ form, isLocked }} name="city" title="personalData:city" mainContainerStyle={styles.share} />
      </View>
      <View>
        <FieldLabel title={t('personalData:country')} />
        <MCountrySelector countryCode={country?.code} disabled={isLocked('country')} onSelect={setCountry} />
      </View>
      <View>
        <FieldLabel title={t('personalData:mobile')} />
        <View style={styles.row}>
          <View style={styles.callingCode}>
            <MCountrySelector
              isCallingCode
              callingCode={callingCode}
              countryCode={callingCode.code}
              disabled={isLocked('callingCode')}
              onSelect={setCallingCode}
            />
          </View>
          <MTextInput
            {...form.field('phone')}
            accessibilityLabel={t('personalData:mobile')}
            autoComplete="tel-national"
            disabled={isLocked('phone')}
            keyboardType="number-pad"
            mainContainerStyle={styles.share}
            maxLength={MAX_DIGITS}
            onChangeText={form.change('phone')}
            value={form.values.phone.replace(/^0+/, '')}
          />
        </View>
      </View>
    </View>
  );
}
