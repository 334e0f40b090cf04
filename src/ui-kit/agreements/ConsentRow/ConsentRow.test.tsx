/*
 * Checks which callbacks the consent checkboxes fire, and in what order. A helper renders a
 * component with callbacks that record themselves, presses the checkbox and then the link, and
 * returns the list. The tests compare the whole list, so a missing, extra or reordered call fails.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MCheckboxReadMore } from '../MCheckboxReadMore/MCheckboxReadMore';
import { MParentalConsentCheckBox } from '../MParentalConsentCheckBox/MParentalConsentCheckBox';
import { MTermCheckBox } from '../MTermCheckBox/MTermCheckBox';

/**
 * Leaves `checked` unset, so the box starts unticked and a press reports true.
 */
const pressCheckboxAndLink = (Consent: typeof MTermCheckBox, disabled = false) => {
  const calls: unknown[][] = [];
  renderWithStore(
    <Consent
      title="Terms"
      disabled={disabled}
      isCheckedBox={(isTicked) => calls.push(['isCheckedBox', isTicked])}
      setFieldValue={(field, isTicked) => calls.push(['setFieldValue', field, isTicked])}
      readMore={() => calls.push(['readMore'])}
    />,
  );
  fireEvent.press(screen.getByRole('checkbox', { name: 'Terms' }));
  fireEvent.press(screen.getByRole('link'));
  return calls;
};

/**
 * Fixes the consent type so that the component fits the helper. The number 12 becomes the field
 * name "12".
 */
const EmailOffers: typeof MTermCheckBox = (props) => <MCheckboxReadMore {...props} consentTypeId={12} />;

it.each([
  { Consent: MTermCheckBox, field: 'termsAndConditions' },
  { Consent: MParentalConsentCheckBox, field: 'legalGuardian' },
  { Consent: EmailOffers, field: '12' },
])('sets the form field $field when the checkbox of the consent is pressed', ({ Consent, field }) => {
  expect(pressCheckboxAndLink(Consent)).toEqual([['isCheckedBox', true], ['setFieldValue', field, true], ['readMore']]);
});

// The proof lies in what is absent: pressing a disabled control records nothing, so the first list
// lacks `readMore` and the second holds nothing else.
it('a disabled MTermCheckBox disables only its link, and a disabled MCheckboxReadMore only its checkbox', () => {
  expect(pressCheckboxAndLink(MTermCheckBox, true)).toEqual([
    ['isCheckedBox', true],
    ['setFieldValue', 'termsAndConditions', true],
  ]);
  screen.unmount();
  expect(pressCheckboxAndLink(EmailOffers, true)).toEqual([['readMore']]);
});
