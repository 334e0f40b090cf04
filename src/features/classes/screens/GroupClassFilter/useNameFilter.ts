import { useCallback, useEffect, useMemo, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import {
  setGroupClassFilter,
  setGroupFacilityFilter,
  setGroupInstructorFilter,
} from '../../store/groupActivities/actions';
import type { ClassFilterScreen } from './filterKinds';

export type NameFilterScreen = Exclude<ClassFilterScreen, 'DATE_RANGE'>;

const storedFilters = {
  CLASSES: { field: 'groupClassFilter', setFilter: setGroupClassFilter },
  FACILITIES: { field: 'groupFacilityFilter', setFilter: setGroupFacilityFilter },
  INSTRUCTORS: { field: 'groupInstructorFilter', setFilter: setGroupInstructorFilter },
} as const;

/** Keeps the names that the member selects, and stores them as a filter of the schedule once they confirm. */
export function useNameFilter(screen: NameFilterScreen) {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const { data, webCategoryId } = useRouteParams('GroupClassFilter');
  const { field, setFilter } = storedFilters[screen];
  const storedNames = useAppSelector((state) => state.groupActivities[field]);
  const preferredFacilities = useAppSelector((state) => state.app.preferredBusinessUnits);
  const isForFacilities = screen === 'FACILITIES';
  /** The names to choose from. The previous page passes the names of classes and instructors as `data`. Facilities come
   * from the store, because the member can open a page from here that changes their preferred facilities. */
  const options = useMemo(
    () => (isForFacilities ? (preferredFacilities ?? []).map(({ name }) => name) : (data ?? [])),
    [isForFacilities, preferredFacilities, data],
  );
  const [selectedNames, setSelectedNames] = useState(storedNames);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new preferred facilities also reset the selection
  useEffect(() => setSelectedNames(storedNames), [storedNames, options]);

  return {
    options,
    selectedNames,
    toggle: useCallback(
      (name: string) =>
        setSelectedNames((names) =>
          names.includes(name) ? names.filter((other) => other !== name) : [...names, name],
        ),
      [],
    ),
    reset: () => setSelectedNames([]),
    /** No selection means all classes or instructors, but at least one facility is required. */
    canConfirm: !isForFacilities || selectedNames.length > 0,
    confirm: () => {
      // Leaves out selected facilities that are no longer preferred.
      dispatch(setFilter(isForFacilities ? selectedNames.filter((name) => options.includes(name)) : selectedNames));
      goBack();
    },
    changePreferredFacilities: () =>
      navigate('PreferredFacilities', { navigateFrom: 'groupActivityFilter', webCategoryId, title: '' }),
  };
}
