/*
 * Shows the current choice on a button and opens the country list in a modal. The only state here
 * is whether the modal is open. The choice itself belongs to the parent: it arrives through
 * `countryCode` and `callingCode`, and a new one leaves through `onSelect`. Until the parent
 * passes it back, the field keeps showing the old one.
 */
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
  /** The field's label for screen readers. It isn't rendered. */
  label?: string;
  /** The selected country. If `isCallingCode` is set, only its flag is shown. */
  countryCode?: string | null;
  isCallingCode?: boolean;
  /**
   * Supplies the text in calling code mode, while `countryCode` supplies the flag and the country
   * named in the hint. Pass both from the same country, or they won't match.
   */
  callingCode?: Pick<CountryEntry, 'callingCode'> | null;
  /**
   * Receives the whole entry in both modes, so the parent can take the code, the name or the
   * calling code from it.
   */
  onSelect?: (country: CountryEntry) => void;
  disabled?: boolean;
};

/** Shown until the parent passes a country or a calling code. */
const DEFAULT_COUNTRY = 'Sri Lanka';
/**
 * Belongs to `DEFAULT_COUNTRY`. With nothing selected, the field shows this code while its hint
 * names that country, so change the two together.
 */
const DEFAULT_CALLING_CODE = '+94';

/** A field for a country or, with `isCallingCode`, for a calling code. A press opens the list of countries. */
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
  // Undefined if there is no code or the list doesn't contain it. In that case no flag is
  // rendered.
  const country = countries.find(({ code }) => code === countryCode);
  // The default stands in for a missing code, not for an unknown one: an unknown code gives
  // undefined, which the hint turns into an empty text.
  const countryName = countryCode ? country?.region : DEFAULT_COUNTRY;

  const displayedText = isCallingCode ? (callingCode?.callingCode ?? DEFAULT_CALLING_CODE) : countryName;

  // Closes the sheet here, because the modal doesn't do so after a selection. Without an
  // `onSelect`, a press on a country simply closes it.
  const select = (selected: CountryEntry) => {
    setIsOpen(false);
    onSelect?.(selected);
  };

  return (
    <>
      <FieldButton
        label={label}
        value={displayedText}
        hint={t(isCallingCode ? 'accessibility:selectedCallingCode' : 'accessibility:selectedCountry', {
          country: countryName ?? '',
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
          title={displayedText}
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
