import type { Store } from '@reduxjs/toolkit';
import { getItem, setItem } from '../api/plainItems';
import { logProblem } from '../util/log';
import type { RootState } from './rootReducer';

const STORE_KEY = 'vyr-app';
/** Nothing else of the client's state outlives a start. */
const persistedFilters = ['groupClassFilter', 'groupFacilityFilter', 'groupInstructorFilter'] as const;
type Filters = Pick<RootState['groupActivities'], (typeof persistedFilters)[number]>;

const pickFilters = ({ groupActivities }: RootState) =>
  Object.fromEntries(persistedFilters.map((name) => [name, groupActivities[name]])) as Filters;

/** The class filters as they were when last changed; an entry that cannot be read counts as none. */
export const readPersistedFilters = async (): Promise<Partial<Filters>> => {
  try {
    const stored = JSON.parse((await getItem(STORE_KEY)) ?? '{}');
    return Object.fromEntries(
      persistedFilters.filter((name) => Array.isArray(stored?.[name])).map((name) => [name, stored[name]]),
    );
  } catch (error) {
    logProblem('The stored class filters are unreadable:', error);
    return {};
  }
};

/** Writes whenever a filter has changed, be it through a logout. */
export const keepFiltersPersisted = (store: Store<RootState>) => {
  let written = pickFilters(store.getState());
  return store.subscribe(() => {
    const current = pickFilters(store.getState());
    if (persistedFilters.every((name) => current[name] === written[name])) return;
    written = current;
    void setItem(STORE_KEY, JSON.stringify(current));
  });
};
