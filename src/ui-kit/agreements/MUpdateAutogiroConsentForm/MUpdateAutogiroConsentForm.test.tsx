/*
 * Renders the form with a known initial account, types into its fields and checks what reaches the
 * two callbacks. The cases cover the limits for a complete account, the props that block a report,
 * and when an error message is visible.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MUpdateAutogiroConsentForm } from './MUpdateAutogiroConsentForm';

/**
 * The tests share these mocks and check the last call, so reports from earlier renders don't
 * matter.
 */
const onChange = jest.fn();
const onUpdateClearingNumber = jest.fn();
/**
 * The inline `onChangeSubmittableValues` is a new function in each form created. The hook's effect
 * doesn't depend on it, so a new function alone causes no extra report.
 */
const createForm = (props = {}) => (
  <MUpdateAutogiroConsentForm
    initialClearingNumber="8327"
    initialAccountNumber="12345678"
    initialBankName="Savings Bank"
    onUpdateClearingNumber={onUpdateClearingNumber}
    onChangeSubmittableValues={(values) => onChange(values)}
    {...props}
  />
);
const getClearingField = () => screen.getByTestId('swedish number input');
const getAccountField = () => screen.getByPlaceholderText(/^0000/);

// Separators in the account number don't count: " 1234-5678 " equals the initial 12345678 and is
// unchanged, "12 34-9" becomes 12349, and "1-" leaves one digit, which is too short. Clearing
// numbers of four and five digits pass, while three and six fail.
it.each([
  {
    canOrCannot: 'cannot',
    input: 'the unchanged account',
    clearing: '8327',
    account: ' 1234-5678 ',
    reported: undefined,
  },
  {
    canOrCannot: 'can',
    input: 'another account number',
    clearing: '8327',
    account: '12 34-9',
    reported: ['8327', '12349'],
  },
  {
    canOrCannot: 'can',
    input: 'a clearing number of five digits',
    clearing: '83279',
    account: '12345678',
    reported: ['83279', '12345678'],
  },
  {
    canOrCannot: 'cannot',
    input: 'a clearing number of three digits',
    clearing: '832',
    account: '12349',
    reported: undefined,
  },
  {
    canOrCannot: 'cannot',
    input: 'a clearing number of six digits',
    clearing: '832799',
    account: '12349',
    reported: undefined,
  },
  {
    canOrCannot: 'cannot',
    input: 'an account number of one digit',
    clearing: '8327',
    account: '1-',
    reported: undefined,
  },
])('the bank account $canOrCannot be saved if the member enters $input', ({ clearing, account, reported }) => {
  renderWithStore(createForm({ lookedUpBankName: 'Bank' }));
  fireEvent.changeText(getClearingField(), clearing);
  fireEvent.changeText(getAccountField(), account);
  const [clearingNumber, accountNumber] = reported ?? [];
  // If `reported` is undefined, the expected argument is undefined too, which is how the form
  // withdraws an account.
  expect(onChange).toHaveBeenLastCalledWith(reported && { clearingNumber, accountNumber, bankName: 'Bank' });
  // The clearing number reaches the parent even if the account can't be saved, because the parent
  // looks up the bank with it.
  expect(onUpdateClearingNumber).toHaveBeenLastCalledWith(clearing);
});

it('reports no bank account while the clearing number is being validated or has an error', () => {
  const { rerender } = renderWithStore(createForm());
  // This makes the account complete and changed, so from here on only the props of each rerender
  // can block the report.
  fireEvent.changeText(getClearingField(), '9999');
  rerender(createForm({ validatingClearingNumber: true }));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  rerender(createForm({ clearingFieldErrorMessage: 'No bank has this number' }));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  expect(screen.getByText('No bank has this number')).toBeTruthy();
  // The error prop is still set here. The message disappears because the field was edited, not
  // because the parent withdrew it.
  fireEvent.changeText(getClearingField(), '8327');
  expect(screen.queryByText('No bank has this number')).toBeNull();
});

it('hides the error message while the bank account is unchanged', () => {
  // The hook first copies the given message into its state and then clears it, because the account
  // equals the initial one.
  renderWithStore(createForm({ clearingFieldErrorMessage: 'No bank has this number' }));
  expect(screen.queryByText('No bank has this number')).toBeNull();
  expect(screen.getByDisplayValue('Savings Bank')).toBeTruthy();
});
