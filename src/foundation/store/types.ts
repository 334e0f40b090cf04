/*
 * Binds the thunk and dispatch types to RootState. An AppThunk returns nothing unless it names a
 * Result.
 */
import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import type { RootState } from './rootReducer';

export type { RootState };
export type AppDispatch = ThunkDispatch<RootState, unknown, Action>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, Action>;
