import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useFields } from '@/foundation/store/hooks';
import { clearTempMessageInfo } from '@/foundation/store/messageInfo/actions';
import { getBookingMessagesInfo } from '@/foundation/store/messageInfo/operations';

export function useInfoDetail() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { businessUnitId } = useRouteParams('InfoDetail');
  const { isTempLoading, tempInfoTypes } = useFields('messageInfo', 'isTempLoading', 'tempInfoTypes');

  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    if (!businessUnitId) return;
    const { error } = await dispatch(getBookingMessagesInfo(businessUnitId, true, true));
    setHasFailed(Boolean(error));
  }, [dispatch, businessUnitId]);

  // Before anything is drawn: texts of another facility may have come after its page was left.
  useLayoutEffect(() => void load(), [load]);
  useEffect(
    () => () => {
      dispatch(clearTempMessageInfo());
    },
    [dispatch],
  );

  return {
    isLoading: isTempLoading !== false,
    hasFailed,
    texts: tempInfoTypes.filter(({ data }) => data),
    refresh: load,
    goBack,
  };
}
