/*
 * Creates a store that starts from the initial state or from a given one, such as one with
 * restored filters.
 */
import { configureStore } from '@reduxjs/toolkit';
import { initialState, type RootState, rootReducer } from './rootReducer';

export const createReduxStore = (preloadedState: RootState = initialState) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    devTools: false,
    // The other default middleware stays, including the thunk support that operations need.
    middleware: (getDefaultMiddleware) => getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
  });
