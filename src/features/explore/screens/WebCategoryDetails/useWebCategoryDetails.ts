/*
 * Requests one web category and hands its fields to the page. The result isn't taken from the
 * request but read from the `webCategories` slice, while `useLoad` reports failure and offers the
 * reload.
 */
import { useCallback } from 'react';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useSliceFields } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getSpecificWebCategory } from '../../store/webCategories/operations';

/** Loads the web category whose id is in the route's parameters. */
export function useWebCategoryDetails() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { webCategoryId } = useRouteParams('WebCategoryDetails');
  const { webCategory, isLoadingWebCategory } = useSliceFields('webCategories', 'webCategory', 'isLoadingWebCategory');

  // `useCallback` gives `useLoad` the same function until the id changes. Without an id, nothing
  // is requested.
  const { hasFailed, reload } = useLoad(
    useCallback(
      () => (webCategoryId ? dispatch(getSpecificWebCategory(webCategoryId)) : undefined),
      [dispatch, webCategoryId],
    ),
  );

  // Makes the phone's back button do the same as the page's own buttons.
  useHardwareBack(goBack);

  // The name and description are undefined while the store holds no category. The picture is
  // chosen to fit the screen's width.
  return {
    isLoading: isLoadingWebCategory,
    hasFailed,
    reload,
    name: webCategory?.name,
    description: webCategory?.description,
    picture: extractWebCategoryMainImage(webCategory, ImageSelectionOptionsFactory.byWidth(getScreenWidth())),
    goBack,
  };
}
