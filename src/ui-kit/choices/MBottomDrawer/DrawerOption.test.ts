import { isSelectedOption } from './DrawerOption';

it.each([
  {
    outcome: 'treats',
    situation: 'it has the same id, but another name',
    option: { id: 3, name: 'Söder' },
    selected: { id: 3, name: 'Renamed' },
    isSelected: true,
  },
  {
    outcome: 'does not treat',
    situation: 'it has the same name, but another id',
    option: { id: 4, name: 'Söder' },
    selected: { id: 3, name: 'Söder' },
    isSelected: false,
  },
  {
    outcome: 'treats',
    situation: 'it has the same name, and the selected option has no id',
    option: { id: 4, name: 'Söder' },
    selected: { name: 'Söder' },
    isSelected: true,
  },
  {
    outcome: 'treats',
    situation: 'it has the same name, and the selected option has the id 0',
    option: { id: 4, name: 'Söder' },
    selected: { id: 0, name: 'Söder' },
    isSelected: true,
  },
  { outcome: 'does not treat', situation: 'no option is selected', option: {}, selected: null, isSelected: false },
])('$outcome an option as the selected one if $situation', ({ option, selected, isSelected }) => {
  expect(isSelectedOption(option, selected)).toBe(isSelected);
});
