import { getTestID } from './a11y';

it.each([
  { name: 'BOOK \t\nNOW_button', id: 'test:id/BOOK_NOW_button' },
  { name: 'test:id/bar chart', id: 'test:id/bar_chart' },
  { name: ' test:id/bar', id: 'test:id/_test:id/bar' },
  { name: undefined, id: 'test:id/' }, // a record without a name must still render
])('turns "$name" into the test id "$id"', ({ name, id }) => {
  expect(getTestID(name)).toBe(id);
});
