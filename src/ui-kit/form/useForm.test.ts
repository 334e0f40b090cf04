/*
 * Runs `useForm` in a bare hook, without rendering any inputs. Tests call the handlers that
 * `field` and `createChangeHandler` return, as a real field would, and register fake inputs
 * through `ref` to record the order of focus. Validation is asynchronous, so each change, blur or
 * submit is awaited inside `act` before the result is read.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createRule, isEmail, isFilled } from './rules';
import { useForm } from './useForm';

/**
 * The key order matters: the Next key goes from `email` to `password` to `confirmPassword`. The
 * values pass all rules, since the two empty passwords match.
 */
const stored = { email: 'anna@example.com', password: '', confirmPassword: '' };

/**
 * Copies the initial values on every render, as a page with an inline object would, so the form
 * can't rely on the object's identity.
 */
const renderForm = () => {
  const onSubmit = jest.fn();
  const rendered = renderHook(
    (initialValues: typeof stored) =>
      useForm({
        initialValues: { ...initialValues },
        onSubmit,
        rules: {
          email: [createRule(isFilled, 'CUSTOM_MISSING_EMAIL'), createRule(isEmail, 'CUSTOM_INVALID_EMAIL')],
          confirmPassword: [
            createRule((confirmed, { password }) => confirmed === password, 'CUSTOM_PASSWORDS_DOES_NOT_MATCH'),
          ],
        },
      }),
    { initialProps: stored },
  );
  return { ...rendered, onSubmit };
};

it('shows the error of the first rule that a value breaks, and submits only valid values', async () => {
  const { result, onSubmit } = renderForm();
  // A space breaks both email rules, but only the code of the first, `isFilled`, is shown.
  await act(async () => result.current.createChangeHandler('email')(' '));
  expect(result.current.field('email')).toMatchObject({
    value: ' ',
    message: 'Please enter registered email address.',
    touched: false,
  });

  await act(async () => result.current.submit());
  expect(onSubmit).not.toHaveBeenCalled();
  // The field never lost focus; `touched` is true because the form was submitted.
  expect(result.current.field('email').touched).toBe(true);

  await act(async () => result.current.createChangeHandler('email')('anna@example.se'));
  await act(async () => result.current.submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...stored, email: 'anna@example.se' });
});

it('focuses the first invalid field on submit, or the first field that the server rejects', async () => {
  const { result } = renderForm();
  const focused: string[] = [];
  // Registered in reverse, so the expected focus on `email` must come from the order of `rules`,
  // not of registration.
  for (const field of ['confirmPassword', 'email'] as const)
    result.current.field(field).ref({ focus: () => focused.push(field) });
  // "secret" differs from the empty password, so both fields are invalid on submit.
  await act(async () => result.current.createChangeHandler('confirmPassword')('secret'));
  await act(async () => result.current.createChangeHandler('email')(''));
  await act(async () => result.current.submit());
  expect(focused).toEqual(['email']);
  await act(async () => {
    // The submit cleared the focus flag, so this first external error moves the focus and the
    // second one leaves it there.
    result.current.setFieldError('confirmPassword', 'STRING_TOO_LONG');
    result.current.setFieldError('email', 'EMAIL_ALREADY_EXISTS');
  });
  expect(focused).toEqual(['email', 'confirmPassword']);
});

it('pressing Next on the keyboard focuses the next field, or submits the form from the last one', async () => {
  const { result, onSubmit } = renderForm();
  const focused: string[] = [];
  // The second field, `password`, is not on the page.
  for (const field of ['email', 'confirmPassword'] as const)
    result.current.field(field).ref({ focus: () => focused.push(field) });
  // `password` has no registered input, so the search for the next field skips it.
  await act(async () => result.current.field('email').onSubmitEditing());
  expect(focused).toEqual(['confirmPassword']);
  expect(onSubmit).not.toHaveBeenCalled();
  await act(async () => result.current.field('confirmPassword').onSubmitEditing());
  expect(onSubmit).toHaveBeenCalledWith(stored);
});

it('validates the repeated password again when the password changes', async () => {
  const { result } = renderForm();
  await act(async () => result.current.createChangeHandler('confirmPassword')('secret'));
  expect(result.current.getError('confirmPassword')).toBe('CUSTOM_PASSWORDS_DOES_NOT_MATCH');
  // `password` has no rules itself; the error goes away because a change validates every field
  // that has rules.
  await act(async () => result.current.createChangeHandler('password')('secret'));
  expect(result.current.getError('confirmPassword')).toBeUndefined();
});

it('resets the form when an initial value changes, but not for a new object with the same values', async () => {
  const { result, rerender } = renderForm();
  await act(async () => result.current.field('email').onBlur());
  await act(async () => result.current.createChangeHandler('email')('anna'));
  rerender({ ...stored });
  expect(result.current.field('email')).toMatchObject({ value: 'anna', message: 'Invalid email', touched: true });

  // This address breaks `isEmail`, yet no message is expected below: a reset clears the errors and
  // doesn't run the rules.
  rerender({ ...stored, email: 'åsa@example.com' });
  await waitFor(() => expect(result.current.values.email).toBe('åsa@example.com'));
  expect(result.current.field('email')).toMatchObject({ message: undefined, touched: false });
});

it('keeps an error from the server until the member changes the field', async () => {
  const { result } = renderForm();
  await act(async () => result.current.setFieldError('email', 'EMAIL_ALREADY_EXISTS'));
  expect(result.current.field('email').message).toBe('E-mail address already exists.');

  // No translation exists for this text, so it is shown as it stands.
  await act(async () => result.current.setFieldError('email', 'Already used by Åsa: ask her.'));
  // Neither a change to another field nor a blur names `email` as the changed field, so its
  // external error is left out of the validation.
  await act(async () => result.current.createChangeHandler('password')('secret'));
  await act(async () => result.current.field('email').onBlur());
  expect(result.current.field('email').message).toBe('Already used by Åsa: ask her.');

  // Now `email` is the changed field, so its rules run and their code replaces the external error.
  await act(async () => result.current.createChangeHandler('email')('åsa@example.se'));
  expect(result.current.getError('email')).toBe('CUSTOM_INVALID_EMAIL');
});
