import { createReducer } from '@reduxjs/toolkit';

export const servicesInitialState = {};

export const servicesReducer = createReducer(servicesInitialState, () => {});
