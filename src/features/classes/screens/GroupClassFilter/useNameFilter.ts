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

const filters = {
  CLASSES: { field: 'groupClassFilter', store: setGroupClassFilter },
  FACILITIES: { field: 'groupFacilityFilter', store: setGroupFacilityFilter },
  INSTRUCTORS: { field: 'groupInstructorFilter', store: setGroupInstructorFilter },
} as const;

export function useNameFilter(screen: NameFilterScreen) {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const { data, webCategoryId } = useRouteParams('GroupClassFilter');
  const { field, store } = filters[screen];
  const stored = useAppSelector((state) => state.groupActivities[field]);
  const preferred = useAppSelector((state) => state.app.preferredBusinessUnits);
  const isForFacilities = screen === 'FACILITIES';
  const options = useMemo(
    () => (isForFacilities ? (preferred ?? []).map(({ name }) => name) : (data ?? [])),
    [isForFacilities, preferred, data],
  );
  const [chosen, setChosen] = useState(stored);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with other facilities to choose from, the choice starts over
  useEffect(() => setChosen(stored), [stored, options]);

  return {
    options,
    chosen,
    toggle: useCallback(
      (name: string) =>
        setChosen((names) => (names.includes(name) ? names.filter((other) => other !== name) : [...names, name])),
      [],
    ),
    reset: () => setChosen([]),
    canConfirm: !isForFacilities || chosen.length > 0,
    confirm: () => {
      dispatch(store(isForFacilities ? chosen.filter((name) => options.includes(name)) : chosen));
      goBack();
    },
    changePreferredFacilities: () =>
      navigate('PreferredFacilities', { navigateFrom: 'groupActivityFilter', webCategoryId, title: '' }),
  };
}
