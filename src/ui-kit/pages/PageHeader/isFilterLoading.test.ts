/*
 * Checks `isFilterLoading` against a table of states, from no flag at all to a category with its
 * own classes loaded. The empty state counts as loading, because a missing success flag is falsy
 * and only an explicit `false` in `displayFilterLoader` turns the spinner off.
 */
import { isFilterLoading } from './isFilterLoading';

it.each([
  { condition: 'no classes have loaded', state: {}, isLoading: true },
  { condition: 'all classes have loaded', state: { getAllGroupActivitiesSuccess: true }, isLoading: false },
  { condition: 'displayFilterLoader is false', state: { displayFilterLoader: false }, isLoading: false },
  {
    condition: "the category's classes have not loaded, but all others have",
    state: { classWebCategoryId: 7, getAllGroupActivitiesSuccess: true },
    isLoading: true,
  },
  {
    condition: "the category's classes have loaded",
    state: { classWebCategoryId: 7, getWebCatGroupActivitySuccess: true },
    isLoading: false,
  },
])('isFilterLoading returns $isLoading if $condition', ({ state, isLoading }) => {
  expect(isFilterLoading(state)).toBe(isLoading);
});
