export type FilterLoading = {
  /** If false, the button never shows a spinner: the filter needs no classes, or the classes have failed to load. */
  displayFilterLoader?: boolean;
  getAllGroupActivitiesSuccess?: boolean;
  /** Set this on a page that shows a single category. The spinner then waits only for that category's classes. */
  classWebCategoryId?: number;
  getWebCatGroupActivitySuccess?: boolean;
};

/** Whether the filter button shows a spinner, because the classes to filter are still loading. */
export const isFilterLoading = ({
  displayFilterLoader,
  getAllGroupActivitiesSuccess,
  classWebCategoryId,
  getWebCatGroupActivitySuccess,
}: FilterLoading) =>
  displayFilterLoader !== false && !(classWebCategoryId ? getWebCatGroupActivitySuccess : getAllGroupActivitiesSuccess);
