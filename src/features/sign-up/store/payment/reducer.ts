import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { addOperation } from '@/foundation/store/operation';
import * as actions from './actions';
import type { RequiredAction } from './requiredActions';

const noAvtalegiroConsent = {
  isCreatingAvtalegiroConsentForMySubscriptions: null as boolean | null,
  avtalegiroConsentStatusForMySubscriptions: null as actions.AvtalegiroConsentOutcome | null,
};

export const paymentInitialState = { ...noAvtalegiroConsent, requiredActionsForMyPages: [] as RequiredAction[] };

export const paymentReducer = createReducer(paymentInitialState, (builder) => {
  builder
    .addCase(actions.clearAvtalegiroConsentInMySubscriptions, (state) => ({ ...state, ...noAvtalegiroConsent }))
    .addMatcher(actions.CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS.started.match, (state) => {
      state.avtalegiroConsentStatusForMySubscriptions = null;
    })
    .addMatcher(
      isAnyOf(actions.CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.failed, actions.clearRequiredActionsForMyPages),
      (state) => {
        state.requiredActionsForMyPages = [];
      },
    );
  addOperation(builder, actions.CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS, {
    loading: 'isCreatingAvtalegiroConsentForMySubscriptions',
    result: 'avtalegiroConsentStatusForMySubscriptions',
  });
  addOperation(builder, actions.CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES, { result: 'requiredActionsForMyPages' });
});
