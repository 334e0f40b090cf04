import { type AccountForm, getAccountRules } from './accountRules';

const stored = 'anna@otter.photography';
const unchanged: AccountForm = { email: stored, oldPassword: '', password: '', confirmPassword: '' };
const newPassword = { oldPassword: 'Sunny-Day-7', password: 'Rainy-Day-8', confirmPassword: 'Rainy-Day-8' };

const findErrors = (form: AccountForm) => {
  const rules = getAccountRules(stored, { enablePasswordPolicies: true, customerPasswordMinimumLength: 8 });
  const fields = ['email', 'oldPassword', 'password', 'confirmPassword'] as const;
  return fields.flatMap((field) => rules[field].map((rule) => rule(form[field], form)).find(Boolean) ?? []);
};

it.each([
  { change: 'nothing', form: {}, errors: [] },
  { change: 'the address', form: { email: 'anna@otter.test ' }, errors: [] },
  { change: 'the address to nothing', form: { email: ' ' }, errors: ['CUSTOM_MISSING_EMAIL'] },
  { change: 'the address to another unknown ending', form: { email: 'a@b.museum' }, errors: ['CUSTOM_INVALID_EMAIL'] },
  { change: 'the password', form: newPassword, errors: [] },
  {
    change: 'the password, without the old one and a second look',
    form: { password: 'Rainy-Day-8' },
    errors: ['CUSTOM_MISSING_PASSWORD', 'CUSTOM_MISSING_PASSWORD'],
  },
  {
    change: 'the password to a weak one',
    form: { ...newPassword, password: 'rain', confirmPassword: 'rain' },
    errors: ['CUSTOM_PASSWORD_POLICY_ERROR'],
  },
  {
    change: 'the password, confirmed without its last blank',
    form: { ...newPassword, password: 'Rainy-Day-8 ' },
    errors: ['CUSTOM_PASSWORDS_DOES_NOT_MATCH'],
  },
])('changing $change finds $errors', ({ form, errors }) => {
  expect(findErrors({ ...unchanged, ...form })).toEqual(errors);
});
