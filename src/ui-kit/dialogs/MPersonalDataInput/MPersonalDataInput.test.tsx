/*
 * Drives the dialog through its rendered fields and buttons, with mocks in place of the parent's
 * setters. The mocks change no props, so the dialog stays open after a save, and the tests look at
 * what the setters received. The helpers search the current screen, so `renderDialog` has to come
 * first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MPersonalDataInput } from './MPersonalDataInput';

const anna = { firstName: 'Anna', lastName: 'Lindqvist', email: 'anna@otter.test' };
const callbacks = {
  setOpenPersonalDataInputModal: jest.fn(),
  setPersonalDetailsForValueCards: jest.fn(),
  setSelectedValueCard: jest.fn(),
};
const renderDialog = (personalData = {}) =>
  renderWithStore(
    <MPersonalDataInput
      {...callbacks}
      openPersonalDataInputModal
      personalData={personalData}
      personalDetailsForValueCards={null}
    />,
  );
const getNextButton = () => screen.getByTestId('test:id/next_button');
/**
 * The empty async `act` lets pending promises settle, so that the state updates they cause are
 * applied before the next step.
 */
const typeInto = async (field: string, text: string) => {
  fireEvent.changeText(screen.getByTestId(`test:id/personal_detail_modal_${field}`), text);
  await act(async () => undefined);
};
const pressNext = async () => {
  fireEvent.press(getNextButton());
  await act(async () => undefined);
};

// The tests share the mocks. Without this, the `not.toHaveBeenCalled` checks would also see calls
// from earlier tests.
beforeEach(() => jest.clearAllMocks());

it("starts with the member's own data, and saves the value card's recipient exactly as typed", async () => {
  renderDialog(anna);
  await typeInto('email', ' bo@otter.test ');
  await pressNext();
  // The spaces around the address are kept, and the two fields that the form doesn't ask for are
  // saved as null.
  const recipient = { ...anna, email: ' bo@otter.test ', mobilePhone: null, address: null };
  expect(callbacks.setPersonalDetailsForValueCards).toHaveBeenCalledWith(recipient);
  expect(callbacks.setOpenPersonalDataInputModal).toHaveBeenCalledWith(false);
  expect(callbacks.setSelectedValueCard).not.toHaveBeenCalled();
});

// Both texts are non-empty, so Next is enabled and the rules have to reject them: two spaces fail
// `isFilled`, and the address passes `Boolean` but fails `isEmail`.
it.each([
  { field: 'first_name', text: '  ', message: 'Please enter your first name' },
  { field: 'email', text: 'bo@otter.museum', message: 'Invalid e-mail address.' },
])('rejects a recipient whose $field is "$text" with the error "$message"', async ({ field, text, message }) => {
  renderDialog(anna);
  await typeInto(field, text);
  await pressNext();
  expect(screen.getByText(message)).toBeTruthy();
  expect(callbacks.setPersonalDetailsForValueCards).not.toHaveBeenCalled();
});

// Without personal data, all three values start as empty strings.
it('disables Next while the form is empty', () => {
  renderDialog();
  expect(getNextButton()).toBeDisabled();
});

it('clears the selected value card and its recipient when the dialog is closed', () => {
  renderDialog();
  fireEvent.press(screen.getByTestId('test:id/modal_close_button'));
  expect(callbacks.setOpenPersonalDataInputModal).toHaveBeenCalledWith(false);
  expect(callbacks.setSelectedValueCard).toHaveBeenCalledWith(null);
  expect(callbacks.setPersonalDetailsForValueCards).toHaveBeenCalledWith(null);
});
