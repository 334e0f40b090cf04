/*
 * Checks the validation rules of the account form by the error codes they produce. Each case
 * overrides some fields of an unchanged form. `findErrors` then runs the rules with one stored
 * address and one password policy, and returns the codes in field order.
 */
import { type AccountForm, getAccountRules } from './accountRules';

const storedEmail = 'anna@otter.photography';
const unchangedForm: AccountForm = { email: storedEmail, oldPassword: '', password: '', confirmPassword: '' };
const passwordChange = { oldPassword: 'Sunny-Day-7', password: 'Rainy-Day-8', confirmPassword: 'Rainy-Day-8' };

const findErrors = (form: AccountForm) => {
  const rules = getAccountRules(storedEmail, { enablePasswordPolicies: true, customerPasswordMinimumLength: 8 });
  const fields = ['email', 'oldPassword', 'password', 'confirmPassword'] as const;
  // Keeps the first error of each field, and the empty array makes `flatMap` drop fields without
  // one. A new password without a confirmation therefore gives the missing error, not also the
  // mismatch from the next rule.
  return fields.flatMap((field) => rules[field].map((rule) => rule(form[field], form)).find(Boolean) ?? []);
};

it.each([
  { input: 'nothing new', form: {}, errors: [] },
  { input: 'a new e-mail address', form: { email: 'anna@otter.test ' }, errors: [] },
  { input: 'an empty e-mail address', form: { email: ' ' }, errors: ['CUSTOM_MISSING_EMAIL'] },
  { input: 'an invalid e-mail address', form: { email: 'a@b.museum' }, errors: ['CUSTOM_INVALID_EMAIL'] },
  { input: 'a new password', form: passwordChange, errors: [] },
  {
    input: 'a new password without the current one and the confirmation',
    form: { password: 'Rainy-Day-8' },
    errors: ['CUSTOM_MISSING_PASSWORD', 'CUSTOM_MISSING_PASSWORD'],
  },
  {
    input: 'a weak new password',
    form: { ...passwordChange, password: 'rain', confirmPassword: 'rain' },
    errors: ['CUSTOM_PASSWORD_POLICY_ERROR'],
  },
  {
    input: 'a new password that ends with a space, but a confirmation without it',
    form: { ...passwordChange, password: 'Rainy-Day-8 ' },
    errors: ['CUSTOM_PASSWORDS_DOES_NOT_MATCH'],
  },
])('returns the errors $errors if a member enters $input', ({ form, errors }) => {
  expect(findErrors({ ...unchangedForm, ...form })).toEqual(errors);
});
