export type FilterLoading = {
  /** false: the filter never waits for the classes. */
  displayFilterLoader?: boolean;
  getAllGroupActivitiesSuccess?: boolean;
  /** On the page of one category only that category's classes count. */
  classWebCategoryId?: number;
  getWebCatGroupActivitySuccess?: boolean;
};

export const isFilterLoading = ({
  displayFilterLoader,
  getAllGroupActivitiesSuccess,
  classWebCategoryId,
  getWebCatGroupActivitySuccess,
}: FilterLoading) =>
  displayFilterLoader !== false && !(classWebCategoryId ? getWebCatGroupActivitySuccess : getAllGroupActivitiesSuccess);
