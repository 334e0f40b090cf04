import { connectApi } from '../api/connection';
import { handleLoginEnded } from '../store/auth/operations';
import { keepFiltersPersisted, readPersistedFilters } from '../store/persistence';
import { initialState } from '../store/rootReducer';
import { createReduxStore } from '../store/store';

/** Creates the app's store with the class filters from the previous run, and connects the API services to it. */
export const restoreStore = async () => {
  const filters = await readPersistedFilters();
  const store = createReduxStore({
    ...initialState,
    groupActivities: { ...initialState.groupActivities, ...filters },
  });
  keepFiltersPersisted(store);
  connectApi({
    getApiUrl: () => store.getState().app.api3Url,
    getLanguage: () => store.getState().app.currentLanguage,
    isMemberLoggedIn: () => store.getState().auth.customerId !== null,
    onLoginEnded: (code) => store.dispatch(handleLoginEnded(code)),
  });
  return store;
};
