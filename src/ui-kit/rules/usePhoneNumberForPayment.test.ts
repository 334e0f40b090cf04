/*
 * Checks how the hook keeps the typed number, the selected country and the validation error when
 * the facility changes or the member clears the field.
 */
import { act, renderHook } from '@testing-library/react-native';
import { countries } from '@/ui-kit/countries/countries';
import { usePhoneNumberForPayment } from './usePhoneNumberForPayment';

type Payer = { number?: string; callingCode?: number; location: string };

const renderPhoneNumberHook = (initialProps: Payer) =>
  renderHook(
    ({ number, callingCode, location }: Payer) => usePhoneNumberForPayment(number, callingCode, { location }),
    {
      initialProps,
    },
  );

it('changes the calling code, but not the typed number, if the new facility is in another country', () => {
  const { result, rerender } = renderPhoneNumberHook({ location: 'DK' });
  // A missing number counts as valid, but gives no alias.
  expect(result.current).toMatchObject({ isValidPhoneNumber: true, phoneNumberValidationError: '' });
  expect(result.current.getPayerAlias()).toBeUndefined();

  act(() => result.current.setPhoneNumberForPayment('20123456'));
  act(() => result.current.setSelectedCountryCode(countries.find(({ code }) => code === 'SE')));
  // The new initial number is ignored, because `useState` reads it only on the first render. The
  // location is the same, so the selected calling code 46 stays too.
  rerender({ number: '99999999', location: 'DK' });
  expect(result.current.getPayerAlias()).toEqual({ number: '20123456', countryCode: 46 });

  // The new default country triggers the effect, which replaces Sweden's 46 with Croatia's 385.
  rerender({ location: 'HR' });
  expect(result.current.getPayerAlias()).toEqual({ number: '20123456', countryCode: 385 });
});

it('keeps showing the error for an invalid phone number when the field is cleared', () => {
  const { result } = renderPhoneNumberHook({ number: '0701234567', callingCode: 46, location: 'SE' });
  act(() => result.current.setPhoneNumberForPayment('0701'));
  act(() => result.current.setPhoneNumberForPayment(''));
  // The error still belongs to `0701`, the last number that wasn't empty, while the alias uses the
  // empty field.
  expect(result.current.phoneNumberValidationError).toBe('You have entered too few characters.');
  expect(result.current.isValidPhoneNumber).toBe(false);
  expect(result.current.getPayerAlias()).toBeUndefined();
});
