import { act, renderHook, waitFor } from '@testing-library/react-native';
import { isEmail, isFilled, must } from './rules';
import { useForm } from './useForm';

const stored = { email: 'anna@example.com', password: '', confirmPassword: '' };

const renderForm = () => {
  const onSubmit = jest.fn();
  const rendered = renderHook(
    (initialValues: typeof stored) =>
      useForm({
        initialValues: { ...initialValues },
        onSubmit,
        rules: {
          email: [must(isFilled, 'CUSTOM_MISSING_EMAIL'), must(isEmail, 'CUSTOM_INVALID_EMAIL')],
          confirmPassword: [
            must((confirmed, { password }) => confirmed === password, 'CUSTOM_PASSWORDS_DOES_NOT_MATCH'),
          ],
        },
      }),
    { initialProps: stored },
  );
  return { ...rendered, onSubmit };
};

it('names the first rule that a value breaks, and sends nothing until all hold', async () => {
  const { result, onSubmit } = renderForm();
  await act(async () => result.current.change('email')(' '));
  expect(result.current.field('email')).toMatchObject({
    value: ' ',
    message: 'Please enter registered email address.',
    touched: false,
  });

  await act(async () => result.current.submit());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(result.current.field('email').touched).toBe(true);

  await act(async () => result.current.change('email')('anna@example.se'));
  await act(async () => result.current.submit());
  expect(onSubmit).toHaveBeenCalledWith({ ...stored, email: 'anna@example.se' });
});

it('leads to the first field that is wrong', async () => {
  const { result } = renderForm();
  const focused: string[] = [];
  for (const field of ['confirmPassword', 'email'] as const)
    result.current.field(field).ref({ focus: () => focused.push(field) });
  await act(async () => result.current.change('confirmPassword')('secret'));
  await act(async () => result.current.change('email')(''));
  await act(async () => result.current.submit());
  expect(focused).toEqual(['email']);
  await act(async () => {
    result.current.setFieldError('confirmPassword', 'STRING_TOO_LONG');
    result.current.setFieldError('email', 'EMAIL_ALREADY_EXISTS');
  });
  expect(focused).toEqual(['email', 'confirmPassword']);
});

it("goes on from field to field by the keyboard's Next, and sends the form after the last one", async () => {
  const { result, onSubmit } = renderForm();
  const focused: string[] = [];
  // The second field is not on the page.
  for (const field of ['email', 'confirmPassword'] as const)
    result.current.field(field).ref({ focus: () => focused.push(field) });
  await act(async () => result.current.field('email').onSubmitEditing());
  expect(focused).toEqual(['confirmPassword']);
  expect(onSubmit).not.toHaveBeenCalled();
  await act(async () => result.current.field('confirmPassword').onSubmitEditing());
  expect(onSubmit).toHaveBeenCalledWith(stored);
});

it('checks a field again when another changes that it must equal', async () => {
  const { result } = renderForm();
  await act(async () => result.current.change('confirmPassword')('secret'));
  expect(result.current.getError('confirmPassword')).toBe('CUSTOM_PASSWORDS_DOES_NOT_MATCH');
  await act(async () => result.current.change('password')('secret'));
  expect(result.current.getError('confirmPassword')).toBeUndefined();
});

it('starts over when an initial value changes, not when it is only built anew', async () => {
  const { result, rerender } = renderForm();
  await act(async () => result.current.field('email').onBlur());
  await act(async () => result.current.change('email')('anna'));
  rerender({ ...stored });
  expect(result.current.field('email')).toMatchObject({ value: 'anna', message: 'Invalid email', touched: true });

  rerender({ ...stored, email: 'åsa@example.com' });
  await waitFor(() => expect(result.current.values.email).toBe('åsa@example.com'));
  expect(result.current.field('email')).toMatchObject({ message: undefined, touched: false });
});

it("keeps the server's error until the member changes that field", async () => {
  const { result } = renderForm();
  await act(async () => result.current.setFieldError('email', 'EMAIL_ALREADY_EXISTS'));
  expect(result.current.field('email').message).toBe('E-mail address already exists.');

  await act(async () => result.current.setFieldError('email', 'Already used by Åsa: ask her.'));
  await act(async () => result.current.change('password')('secret'));
  await act(async () => result.current.field('email').onBlur());
  expect(result.current.field('email').message).toBe('Already used by Åsa: ask her.');

  await act(async () => result.current.change('email')('åsa@example.se'));
  expect(result.current.getError('email')).toBe('CUSTOM_INVALID_EMAIL');
});
