import { connectApi } from '../api/connection';
import { endLogin } from '../store/auth/operations';
import { keepFiltersPersisted, readPersistedFilters } from '../store/persistence';
import { initialState } from '../store/rootReducer';
import { createReduxStore } from '../store/store';

/** The one store of the app, with what the last run left in it, and the requests bound to it. */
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
    isMemberIn: () => store.getState().auth.customerId !== null,
    onLoginEnded: (code) => store.dispatch(endLogin(code)),
  });
  return store;
};
