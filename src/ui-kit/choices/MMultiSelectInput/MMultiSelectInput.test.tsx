import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MMultiSelectInput } from './MMultiSelectInput';

const options = ['Strength', 'Weight', 'Sleep'];

it('reports the answers in the order of the presses, and keeps its marks when its owner holds none', () => {
  const setSelectedOptions = jest.fn();
  const draw = (selected: string[]) => (
    <MMultiSelectInput
      label="What do you track?"
      options={options}
      selectedOptions={selected}
      setSelectedOptions={setSelectedOptions}
    />
  );
  const { rerender } = renderPiece(draw(['Weight']));
  const press = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  press('Sleep');
  press('Strength');
  press('Weight');
  expect(setSelectedOptions.mock.calls).toEqual([
    [['Weight', 'Sleep']],
    [['Weight', 'Sleep', 'Strength']],
    [['Sleep', 'Strength']],
  ]);

  rerender(draw([]));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
