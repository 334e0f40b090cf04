/*
 * Shows a field with the chosen country or calling code and opens a picker when pressed. Only the
 * open state lives here: a choice goes out through onSelect, and the field changes once the owner
 * passes new props.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { type CountryEntry, countries } from '../countries/countries';
import { MText } from '../MText/MText';
import { a11yButton, getTestID } from '../util/a11y';
import { CountryFlag } from './CountryFlag';
import { MCountryPickerModal } from './MCountryPickerModal';

type Props = {
  /** In calling-code mode, whose flag is shown. */
  countryCode?: string | null;
  isCallingCode?: boolean;
  /**
   * Supplies the text in calling-code mode, while the flag comes from countryCode, so the owner
   * must keep the two in step.
   */
  callingCode?: Pick<CountryEntry, 'callingCode'> | null;
  onSelect?: (country: CountryEntry) => void;
  disabled?: boolean;
};

/** What stands in the field until its owner knows better. */
const FIRST_COUNTRY = 'Sri Lanka';
/**
 * Stands in only when callingCode is missing; it is merely displayed and never reported through
 * onSelect.
 */
const FIRST_CALLING_CODE = '+94';

export function MCountrySelector({
  countryCode,
  isCallingCode = false,
  callingCode,
  onSelect,
  disabled = false,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // An absent or unknown code finds nothing, and then no flag is drawn.
  const country = countries.find(({ code }) => code === countryCode);
  // The default name applies only when there is no code at all. A code missing from the list gives
  // undefined, not Sri Lanka, which would name the wrong country.
  const name = countryCode ? country?.region : FIRST_COUNTRY;
  // The hint needs a string, so an unknown country becomes an empty one.
  const about = { country: name ?? '' };

  // Closes the picker before telling the owner, so it closes even when onSelect is left out.
  const select = (chosen: CountryEntry) => {
    setIsOpen(false);
    onSelect?.(chosen);
  };

  return (
    <>
      <TouchableOpacity
        {...a11yButton(
          isCallingCode
            ? {
                label: t('accessibility:callingCodePicker'),
                hint: t('accessibility:selectedCallingCode', about),
                disabled,
              }
            : { label: t('accessibility:countryPicker'), hint: t('accessibility:selectedCountry', about), disabled },
        )}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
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
          title={isCallingCode ? (callingCode?.callingCode ?? FIRST_CALLING_CODE) : name}
        />
        <MaterialIcons name="keyboard-arrow-down" size={25} color={gray[100]} />
      </TouchableOpacity>
      <MCountryPickerModal
        isOpen={isOpen}
        isCallingCode={isCallingCode}
        onSelect={select}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  field: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    gap: 13,
    height: 44,
    paddingHorizontal: 16,
  },
  choice: { flex: 1 },
}));
