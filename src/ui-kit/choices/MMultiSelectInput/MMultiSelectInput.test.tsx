/*
 * Checks how the component's own selection relates to its parent: what it reports after each
 * press, and what it keeps when the parent passes new props. The parent is simulated by plain
 * renders that never feed the reported selection back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MMultiSelectInput } from './MMultiSelectInput';

const options = ['Strength', 'Weight', 'Sleep'];

/**
 * Shared by the tests, so its calls are cleared before each one.
 */
const setSelectedOptions = jest.fn();
const createInput = (selected: string[]) => (
  <MMultiSelectInput
    label="What do you track?"
    options={options}
    selectedOptions={selected}
    setSelectedOptions={setSelectedOptions}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

beforeEach(() => setSelectedOptions.mockClear());

it('reports the ticked options in the order in which they were ticked', () => {
  renderWithStore(createInput(['Weight']));
  press('Sleep');
  press('Strength');
  press('Weight');
  // Unticking "Weight" keeps the order of the other two.
  expect(setSelectedOptions.mock.calls).toEqual([
    [['Weight', 'Sleep']],
    [['Weight', 'Sleep', 'Strength']],
    [['Sleep', 'Strength']],
  ]);
});

it('keeps options ticked even if the parent then passes an empty selection', () => {
  const { rerender } = renderWithStore(createInput(['Weight']));
  press('Sleep');
  rerender(createInput([]));
  // The two are "Weight", from the first render, and "Sleep", from the press.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
