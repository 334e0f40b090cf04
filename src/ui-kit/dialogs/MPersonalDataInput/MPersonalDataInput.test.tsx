import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MPersonalDataInput } from './MPersonalDataInput';

const anna = { firstName: 'Anna', lastName: 'Lindqvist', email: 'anna@otter.test' };
const calls = {
  setOpenPersonalDataInputModal: jest.fn(),
  setPersonalDetailsForValueCards: jest.fn(),
  setSelectedValueCard: jest.fn(),
};
const open = (personalData = {}) =>
  renderPiece(
    <MPersonalDataInput
      {...calls}
      openPersonalDataInputModal
      personalData={personalData}
      personalDetailsForValueCards={null}
    />,
  );
const next = () => screen.getByTestId('test:id/next_button');
const type = async (field: string, text: string) => {
  fireEvent.changeText(screen.getByTestId(`test:id/personal_detail_modal_${field}`), text);
  await act(async () => undefined);
};
const press = async () => {
  fireEvent.press(next());
  await act(async () => undefined);
};

beforeEach(() => jest.clearAllMocks());

it('starts from the member, and hands on what is typed, blanks included', async () => {
  open(anna);
  await type('email', ' bo@otter.test ');
  await press();
  const recipient = { ...anna, email: ' bo@otter.test ', mobilePhone: null, address: null };
  expect(calls.setPersonalDetailsForValueCards).toHaveBeenCalledWith(recipient);
  expect(calls.setOpenPersonalDataInputModal).toHaveBeenCalledWith(false);
  expect(calls.setSelectedValueCard).not.toHaveBeenCalled();
});

it.each([
  { field: 'first_name', text: '  ', message: 'Please enter your first name' },
  { field: 'email', text: 'bo@otter.museum', message: 'Invalid e-mail address.' },
])('keeps a recipient whose $field is "$text", and says why', async ({ field, text, message }) => {
  open(anna);
  await type(field, text);
  await press();
  expect(screen.getByText(message)).toBeTruthy();
  expect(calls.setPersonalDetailsForValueCards).not.toHaveBeenCalled();
});

it('waits for all three answers of a guest, and forgets them when the dialog is closed', async () => {
  open();
  expect(next()).toBeDisabled();
  fireEvent.press(screen.getByTestId('test:id/modal_close_button'));
  expect(calls.setOpenPersonalDataInputModal).toHaveBeenCalledWith(false);
  expect(calls.setSelectedValueCard).toHaveBeenCalledWith(null);
  expect(calls.setPersonalDetailsForValueCards).toHaveBeenCalledWith(null);
});
