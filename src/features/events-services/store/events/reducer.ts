import { createReducer } from '@reduxjs/toolkit';

export const eventsInitialState = {};

export const eventsReducer = createReducer(eventsInitialState, () => {});
