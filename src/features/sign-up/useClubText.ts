import { useCallback, useEffect, useState } from 'react';
import type { InstallationMessage } from '@/foundation/models/records';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';

type Ask = (type: string, facilityId: number) => AppThunk<Promise<Outcome<InstallationMessage[]>>>;

/** Terms of a facility. The page keeps its own copy: the store holds whichever text was asked for last. */
export function useClubText(ask: Ask, type: string, facilityId: number | undefined) {
  const dispatch = useAppDispatch();
  const [texts, setTexts] = useState<InstallationMessage[]>();
  const load = useCallback(async () => {
    if (!facilityId) return;
    const { result } = await dispatch(ask(type, facilityId));
    if (result) setTexts(result);
  }, [dispatch, ask, type, facilityId]);
  useEffect(() => {
    void load();
  }, [load]);
  return {
    title: texts?.[0]?.title,
    texts,
    /** Asks again after a failure. */
    ensure: () => {
      if (!texts) void load();
    },
  };
}
