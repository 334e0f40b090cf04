import { isFilterLoading } from './isFilterLoading';

it.each([
  { when: 'no classes are there yet', state: {}, isLoading: true },
  { when: 'all classes are there', state: { getAllGroupActivitiesSuccess: true }, isLoading: false },
  { when: 'the page does not wait', state: { displayFilterLoader: false }, isLoading: false },
  {
    when: "all classes are there, but not the category's",
    state: { classWebCategoryId: 7, getAllGroupActivitiesSuccess: true },
    isLoading: true,
  },
  {
    when: "the category's classes are there",
    state: { classWebCategoryId: 7, getWebCatGroupActivitySuccess: true },
    isLoading: false,
  },
])('waits when $when: $isLoading', ({ state, isLoading }) => {
  expect(isFilterLoading(state)).toBe(isLoading);
});
