import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { FieldButton } from '../FieldButton/FieldButton';
import { CountryFlag } from './CountryFlag';
import { MCountryPickerModal } from './MCountryPickerModal';

type Props = {
  /** Stands above the field. */
  label?: string;
  /** In calling-code mode, whose flag is shown. */
  countryCode?: string | null;
  isCallingCode?: boolean;
  callingCode?: Pick<CountryEntry, 'callingCode'> | null;
  onSelect?: (country: CountryEntry) => void;
  disabled?: boolean;
};

/** What stands in the field until its owner knows better. */
const FIRST_COUNTRY = 'Sri Lanka';
const FIRST_CALLING_CODE = '+94';

export function MCountrySelector({
  label,
  countryCode,
  isCallingCode = false,
  callingCode,
  onSelect,
  disabled = false,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const [isOpen, setIsOpen] = useState(false);
  const country = countries.find(({ code }) => code === countryCode);
  const name = countryCode ? country?.region : FIRST_COUNTRY;

  const text = isCallingCode ? (callingCode?.callingCode ?? FIRST_CALLING_CODE) : name;

  const select = (chosen: CountryEntry) => {
    setIsOpen(false);
    onSelect?.(chosen);
  };

  return (
    <>
      <FieldButton
        label={label}
        value={text}
        hint={t(isCallingCode ? 'accessibility:selectedCallingCode' : 'accessibility:selectedCountry', {
          country: name ?? '',
        })}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        testID={getTestID('country_selector_dropdown')}
      >
        {isCallingCode && country && <CountryFlag country={country} />}
        <MText
          accessible={false}
          type="secondaryBaseRegular"
          color={gray[400]}
          numberOfLines={1}
          style={styles.choice}
          testID={getTestID(`country_selector_selected_${isCallingCode ? 'calling_code' : 'country'}`)}
          title={text}
        />
        <Icon name="keyboard-arrow-down" size={25} color={gray[100]} />
      </FieldButton>
      <MCountryPickerModal
        isOpen={isOpen}
        isCallingCode={isCallingCode}
        onSelect={select}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ choice: { flex: 1 } });
