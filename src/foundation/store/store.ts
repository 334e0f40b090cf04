import { configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { initialState, type RootState, rootReducer } from './rootReducer';

/** Freezing finds whoever writes into the state; a release would pay for it with every long list. */
setAutoFreeze(__DEV__);

export const createReduxStore = (preloadedState: RootState = initialState) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    devTools: false,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  });
