import { useEffect, useMemo } from 'react';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getBookingResources } from './store/bookings/operations';

/** Returns the instructors of a class with their photos. The class itself only has their names, so the club's staff and
 * rooms (`resources`) are loaded if the store doesn't have them. */
export function useInstructors(groupActivity?: GroupActivity | null) {
  const dispatch = useAppDispatch();
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const resources = useAppSelector((state) => state.bookings.resources);
  const hasResources = resources.length > 0;
  useEffect(() => {
    if (api3Url && appId && !hasResources) void dispatch(getBookingResources(api3Url, appId));
  }, [dispatch, api3Url, appId, hasResources]);
  return useMemo(
    () => resources.filter(({ id }) => groupActivity?.instructors?.some((instructor) => instructor.id === id)),
    [resources, groupActivity],
  );
}
