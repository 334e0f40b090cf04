import { isSelectedOption } from './DrawerOption';

it.each([
  { option: { id: 3, name: 'Söder' }, selected: { id: 3, name: 'Renamed' }, isSelected: true },
  { option: { id: 4, name: 'Söder' }, selected: { id: 3, name: 'Söder' }, isSelected: false },
  { option: { id: 4, name: 'Söder' }, selected: { name: 'Söder' }, isSelected: true },
  { option: { id: 4, name: 'Söder' }, selected: { id: 0, name: 'Söder' }, isSelected: true },
  { option: {}, selected: null, isSelected: false },
])(
  'recognises the selected option by its id or, without an id, by its name ($option, selected: $selected)',
  ({ option, selected, isSelected }) => {
    expect(isSelectedOption(option, selected)).toBe(isSelected);
  },
);
