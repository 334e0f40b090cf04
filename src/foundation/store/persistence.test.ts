/*
 * Plays through app restarts to check that the class filters survive them. Each restart builds a
 * new store, so the filters can pass from one store to the next only through the phone's storage.
 */
import {
  setGroupClassFilter,
  setGroupFacilityFilter,
  setGroupInstructorFilter,
} from '@/features/classes/store/groupActivities/actions';
import { plainStorage } from '@/platform/storage';
import { logout } from './auth/operations';
import { keepFiltersPersisted, readPersistedFilters } from './persistence';
import { initialState } from './rootReducer';
import { createReduxStore } from './store';

/**
 * Follows the order needed at a start: read the filters, put them into the initial state, and only
 * then watch for changes.
 */
const restart = async () => {
  const filters = await readPersistedFilters();
  const store = createReduxStore({
    ...initialState,
    groupActivities: { ...initialState.groupActivities, ...filters },
  });
  keepFiltersPersisted(store);
  return store;
};

it('restores the three class filters after a restart, and clears them on logout', async () => {
  const first = await restart();
  first.dispatch(setGroupClassFilter(['Garden Yoga']));
  first.dispatch(setGroupFacilityFilter(['Apple Yard']));
  first.dispatch(setGroupInstructorFilter(['Greta Gosling']));

  const second = await restart();
  expect(second.getState().groupActivities).toMatchObject({
    groupClassFilter: ['Garden Yoga'],
    groupFacilityFilter: ['Apple Yard'],
    groupInstructorFilter: ['Greta Gosling'],
  });
  await second.dispatch(logout());
  // Reads the storage and not the store, to show that the emptied filters were written as well.
  expect((await readPersistedFilters()).groupClassFilter).toEqual([]);
  second.dispatch(setGroupClassFilter(['Box and Smile']));
  expect((await readPersistedFilters()).groupClassFilter).toEqual(['Box and Smile']);
});

it('starts with empty class filters when the stored ones are unreadable', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // JSON that breaks off in the middle, so parsing it throws.
  await plainStorage.setItem('vyr-app', '{"groupClassFilter":');
  expect(await readPersistedFilters()).toEqual({});
});
