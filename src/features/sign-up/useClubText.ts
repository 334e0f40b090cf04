import { useCallback, useEffect, useState } from 'react';
import type { InstallationMessage } from '@/foundation/models/records';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';

type LoadTexts = (type: string, facilityId: number) => AppThunk<Promise<Outcome<InstallationMessage[]>>>;

/** Loads one of a facility's texts, such as the registration terms. The hook keeps its own copy, because the next text
 * that is loaded replaces this one in the store. */
export function useClubText(loadTexts: LoadTexts, type: string, facilityId: number | undefined) {
  const dispatch = useAppDispatch();
  const [texts, setTexts] = useState<InstallationMessage[]>();
  const load = useCallback(async () => {
    if (!facilityId) return;
    const { result } = await dispatch(loadTexts(type, facilityId));
    if (result) setTexts(result);
  }, [dispatch, loadTexts, type, facilityId]);
  useEffect(() => {
    void load();
  }, [load]);
  return {
    title: texts?.[0]?.title,
    texts,
    /** Loads the text again if it hasn't loaded yet, for example because the first attempt failed. */
    loadIfMissing: () => {
      if (!texts) void load();
    },
  };
}
