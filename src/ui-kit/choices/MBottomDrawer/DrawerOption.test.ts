/*
 * Checks which field decides whether a drawer option counts as the selected one: the id if the
 * selected option has one other than 0, and otherwise the name.
 */
import { isSelectedOption } from './DrawerOption';

// The first two cases change one field at a time, which shows that a matching id wins over a
// different name and the reverse.
it.each([
  {
    isOrIsNot: 'is',
    situation: 'it has the same id, but another name',
    option: { id: 3, name: 'Söder' },
    selected: { id: 3, name: 'Renamed' },
    isSelected: true,
  },
  {
    isOrIsNot: 'is not',
    situation: 'it has the same name, but another id',
    option: { id: 4, name: 'Söder' },
    selected: { id: 3, name: 'Söder' },
    isSelected: false,
  },
  {
    isOrIsNot: 'is',
    situation: 'it has the same name, and the selected option has no id',
    option: { id: 4, name: 'Söder' },
    selected: { name: 'Söder' },
    isSelected: true,
  },
  {
    isOrIsNot: 'is',
    situation: 'it has the same name, and the selected option has the id 0',
    option: { id: 4, name: 'Söder' },
    selected: { id: 0, name: 'Söder' },
    isSelected: true,
  },
  { isOrIsNot: 'is not', situation: 'no option is selected', option: {}, selected: null, isSelected: false },
])('an option $isOrIsNot the selected one if $situation', ({ option, selected, isSelected }) => {
  // The result has to be a real boolean: with `toBe(false)`, returning the `null` selection itself
  // would fail.
  expect(isSelectedOption(option, selected)).toBe(isSelected);
});
