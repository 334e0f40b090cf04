/*
 * Repeats the search for free times with the services that are selected in the store.
 */
import { useCallback } from 'react';
import { getServiceItemSuggestions } from '@/features/commerce/store/services/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { AppThunk } from '@/foundation/store/types';
import { getChosenServices } from './rules/serviceFilter';

const searchAgain =
  (facilityId: number): AppThunk<void> =>
  (dispatch, getState) => {
    // Reads the filter when the search starts, so the callback below stays the same when the
    // selection changes, and still uses the latest one.
    const { serviceProducts, serviceOptionsForFilter } = getState().services;
    const { ids, names } = getChosenServices(serviceProducts, serviceOptionsForFilter, facilityId);
    void dispatch(getServiceItemSuggestions(ids, facilityId, names));
  };

/** Looks for free times of the chosen services once more. */
export function useServiceSearch(facilityId: number | undefined) {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    // Does nothing as long as no facility is known.
    if (facilityId) dispatch(searchAgain(facilityId));
  }, [dispatch, facilityId]);
}
