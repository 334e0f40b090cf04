import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MCheckboxReadMore } from '../MCheckboxReadMore/MCheckboxReadMore';
import { MParentalConsentCheckBox } from '../MParentalConsentCheckBox/MParentalConsentCheckBox';
import { MTermCheckBox } from '../MTermCheckBox/MTermCheckBox';

const renderConsent = (Consent: typeof MTermCheckBox, disabled = false) => {
  const calls: unknown[][] = [];
  renderPiece(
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

const EmailOffers: typeof MTermCheckBox = (props) => <MCheckboxReadMore {...props} consentTypeId={12} />;

it.each([
  { Consent: MTermCheckBox, field: 'termsAndConditions' },
  { Consent: MParentalConsentCheckBox, field: 'legalGuardian' },
  { Consent: EmailOffers, field: '12' },
])('ticks the form field $field', ({ Consent, field }) => {
  expect(renderConsent(Consent)).toEqual([['isCheckedBox', true], ['setFieldValue', field, true], ['readMore']]);
});

it('turns off the link of the terms, but the box of a consent that may not change', () => {
  expect(renderConsent(MTermCheckBox, true)).toEqual([
    ['isCheckedBox', true],
    ['setFieldValue', 'termsAndConditions', true],
  ]);
  screen.unmount();
  expect(renderConsent(EmailOffers, true)).toEqual([['readMore']]);
});
