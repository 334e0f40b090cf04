import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MMultiSelectInput } from './MMultiSelectInput';

const options = ['Strength', 'Weight', 'Sleep'];

it('reports options in the order they were ticked, and keeps them ticked when the parent passes an empty list', () => {
  const setSelectedOptions = jest.fn();
  const createInput = (selected: string[]) => (
    <MMultiSelectInput
      label="What do you track?"
      options={options}
      selectedOptions={selected}
      setSelectedOptions={setSelectedOptions}
    />
  );
  const { rerender } = renderWithStore(createInput(['Weight']));
  const press = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  press('Sleep');
  press('Strength');
  press('Weight');
  expect(setSelectedOptions.mock.calls).toEqual([
    [['Weight', 'Sleep']],
    [['Weight', 'Sleep', 'Strength']],
    [['Sleep', 'Strength']],
  ]);

  rerender(createInput([]));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
