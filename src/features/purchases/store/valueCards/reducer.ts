import { createReducer } from '@reduxjs/toolkit';

export const valueCardsInitialState = {};

export const valueCardsReducer = createReducer(valueCardsInitialState, () => {});
