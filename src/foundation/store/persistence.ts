/*
 * Carries the class filters over from one start of the app to the next. The stored filters are
 * read before the store exists and become part of its initial state; after that, a subscription
 * writes them back when one changes.
 */
import type { Store } from '@reduxjs/toolkit';
import { getItem, setItem } from '../api/plainItems';
import { logProblem } from '../util/log';
import type { RootState } from './rootReducer';

const STORE_KEY = 'vyr-app';
const persistedFilters = ['groupClassFilter', 'groupFacilityFilter', 'groupInstructorFilter'] as const;
type Filters = Pick<RootState['groupActivities'], (typeof persistedFilters)[number]>;

const pickFilters = ({ groupActivities }: RootState) =>
  Object.fromEntries(persistedFilters.map((name) => [name, groupActivities[name]])) as Filters;

/** Reads the stored class filters. Unreadable ones count as empty. */
export const readPersistedFilters = async (): Promise<Partial<Filters>> => {
  try {
    const stored = JSON.parse((await getItem(STORE_KEY)) ?? '{}');
    // Checks each filter separately, so a bad one doesn't cost the others:
    // {"groupClassFilter":["Yoga"],"groupFacilityFilter":3} yields only `groupClassFilter`. Absent
    // names keep their initial values when the result is spread over the initial state.
    return Object.fromEntries(
      persistedFilters.filter((name) => Array.isArray(stored?.[name])).map((name) => [name, stored[name]]),
    );
  } catch (error) {
    logProblem('The stored class filters are unreadable:', error);
    return {};
  }
};

/** Stores the class filters whenever they change, also when a logout clears them. */
export const keepFiltersPersisted = (store: Store<RootState>) => {
  let written = pickFilters(store.getState());
  return store.subscribe(() => {
    const current = pickFilters(store.getState());
    // The subscription runs after every dispatch, so this avoids needless writes. It compares
    // references, which works because reducers replace a changed array.
    if (persistedFilters.every((name) => current[name] === written[name])) return;
    written = current;
    void setItem(STORE_KEY, JSON.stringify(current));
  });
};
