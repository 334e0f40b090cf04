import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { addOperation } from '@/foundation/store/operation';
import { CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES, clearRequiredActionsForMyPages } from './actions';
import type { RequiredAction } from './requiredActions';

export const paymentInitialState = { requiredActionsForMyPages: [] as RequiredAction[] };

export const paymentReducer = createReducer(paymentInitialState, (builder) => {
  builder.addMatcher(isAnyOf(CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.failed, clearRequiredActionsForMyPages), (state) => {
    state.requiredActionsForMyPages = [];
  });
  addOperation(builder, CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES, { result: 'requiredActionsForMyPages' });
});
