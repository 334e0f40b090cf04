import { useCallback, useEffect } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { clearTempMessageInfo } from '@/foundation/store/messageInfo/actions';
import { getBookingMessagesInfo } from '@/foundation/store/messageInfo/operations';
import { useLoad } from '@/foundation/store/useLoad';

/** Loads a facility's booking rules when the page opens, and removes them from the store when the member leaves it. */
export function useInfoDetail() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { businessUnitId } = useRouteParams('InfoDetail');
  const texts = useAppSelector((state) => state.messageInfo.tempInfoTypes);
  const { isLoading, hasFailed, hasLoaded, reload } = useLoad(
    useCallback(() => {
      if (!businessUnitId) return undefined;
      const isTempInfo = true; // keeps these texts apart from those of the Info tab
      const noCache = true;
      return dispatch(getBookingMessagesInfo(businessUnitId, isTempInfo, noCache));
    }, [dispatch, businessUnitId]),
  );
  useEffect(
    () => () => {
      dispatch(clearTempMessageInfo());
    },
    [dispatch],
  );

  return {
    isLoading,
    hasFailed,
    // Until the texts have loaded, the store may still hold texts of another facility.
    texts: hasLoaded ? texts.filter(({ data }) => data) : [],
    refresh: reload,
    goBack,
  };
}
