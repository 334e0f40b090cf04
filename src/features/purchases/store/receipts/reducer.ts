import { createReducer } from '@reduxjs/toolkit';

export const receiptsInitialState = {};

export const receiptsReducer = createReducer(receiptsInitialState, () => {});
