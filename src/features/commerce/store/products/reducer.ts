import { createReducer } from '@reduxjs/toolkit';

export const productsInitialState = {};

export const productsReducer = createReducer(productsInitialState, () => {});
