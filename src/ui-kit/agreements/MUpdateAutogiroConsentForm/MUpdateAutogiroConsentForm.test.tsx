import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MUpdateAutogiroConsentForm } from './MUpdateAutogiroConsentForm';

const onChange = jest.fn();
const lookUp = jest.fn();
const form = (props = {}) => (
  <MUpdateAutogiroConsentForm
    initialClearingNumber="8327"
    initialAccountNumber="12345678"
    initialBankName="Savings Bank"
    onUpdateClearingNumber={lookUp}
    onChangeSubmittableValues={(values) => onChange(values)}
    {...props}
  />
);
const clearingField = () => screen.getByTestId('swedish number input');
const accountField = () => screen.getByPlaceholderText(/^0000/);

it.each([
  { typed: 'nothing new', clearing: '8327', account: ' 1234-5678 ', reported: undefined },
  { typed: 'another account', clearing: '8327', account: '12 34-9', reported: ['8327', '12349'] },
  { typed: 'five digits of clearing number', clearing: '83279', account: '12345678', reported: ['83279', '12345678'] },
  { typed: 'three', clearing: '832', account: '12349', reported: undefined },
  { typed: 'six', clearing: '832799', account: '12349', reported: undefined },
  { typed: 'an account of one digit', clearing: '8327', account: '1-', reported: undefined },
])('offers to submit $typed: $reported', ({ clearing, account, reported }) => {
  renderPiece(form({ lookedUpBankName: 'Bank' }));
  fireEvent.changeText(clearingField(), clearing);
  fireEvent.changeText(accountField(), account);
  const [clearingNumber, accountNumber] = reported ?? [];
  expect(onChange).toHaveBeenLastCalledWith(reported && { clearingNumber, accountNumber, bankName: 'Bank' });
  expect(lookUp).toHaveBeenLastCalledWith(clearing);
});

it('holds the account back while its bank is looked up, and shows a message until the field is edited', () => {
  const { rerender } = renderPiece(form());
  fireEvent.changeText(clearingField(), '9999');
  rerender(form({ validatingClearingNumber: true }));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  rerender(form({ clearingFieldErrorMessage: 'No bank has this number' }));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  expect(screen.getByText('No bank has this number')).toBeTruthy();
  fireEvent.changeText(clearingField(), '8327');
  expect(screen.queryByText('No bank has this number')).toBeNull();
});

it('greets with no message while the account is the known one', () => {
  renderPiece(form({ clearingFieldErrorMessage: 'No bank has this number' }));
  expect(screen.queryByText('No bank has this number')).toBeNull();
  expect(screen.getByDisplayValue('Savings Bank')).toBeTruthy();
});
