import { useCallback, useEffect } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { clearTempMessageInfo } from '@/foundation/store/messageInfo/actions';
import { getBookingMessagesInfo } from '@/foundation/store/messageInfo/operations';
import { useLoad } from '@/foundation/store/useLoad';

export function useInfoDetail() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { businessUnitId } = useRouteParams('InfoDetail');
  const texts = useAppSelector((state) => state.messageInfo.tempInfoTypes);
  const { isLoading, hasFailed, hasLoaded, reload } = useLoad(
    useCallback(
      () => (businessUnitId ? dispatch(getBookingMessagesInfo(businessUnitId, true, true)) : undefined),
      [dispatch, businessUnitId],
    ),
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
