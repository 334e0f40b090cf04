/*
 * Keeps the club's facilities, the selected facility and city, and the payment methods. Selections
 * are checked against the loaded list, so they have no effect before it arrives. Club data can
 * arrive several times, and each time it replaces the list but keeps a facility that is already
 * current.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BusinessUnit, PaymentMethod } from '../../models/records';
import type { ErrorOptions } from '../../util/errors';
import { reuseIfEqual } from '../../util/reuseIfEqual';
import {
  GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS,
  GLOBAL_LOAD_INITIAL_DATA,
  GLOBAL_REFRESH_APP_INFO_SUCCESS,
  GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS,
} from '../app/actions';
import { addOperation } from '../operation';
import { clearPaymentMethods, GET_PAYMENT_METHODS, selectBusinessUnit, selectBusinessUnitCity } from './actions';

export const businessUnitsInitialState = {
  businessUnits: null as BusinessUnit[] | null,
  /** The selected facility. Until the member selects one, this is their own facility or, if that is unknown, the first
   * one in the list. */
  currentBusinessUnitId: null as number | null,
  currentBusinessUnitCity: null as string | null,
  isPaymentMethodsLoading: null as boolean | null,
  paymentMethods: [] as PaymentMethod[],
  paymentMethodsError: null as string | null,
  paymentMethodsErrorOptions: {} as ErrorOptions,
};
type BusinessUnitsState = typeof businessUnitsInitialState;

/** Matches the actions whose payload is a club's data, loaded from the phone or the server. */
export const isAppDataLoaded = isAnyOf(
  GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS,
  GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS,
  GLOBAL_REFRESH_APP_INFO_SUCCESS,
);

/**
 * Ignores an id that isn't in the list, and null, so the current facility stays as it was.
 */
const selectUnitIfListed = (state: BusinessUnitsState, unitId: number | null) => {
  if (state.businessUnits?.some(({ id }) => id === unitId)) state.currentBusinessUnitId = unitId;
};

export const businessUnitsReducer = createReducer(businessUnitsInitialState, (builder) => {
  builder
    .addCase(selectBusinessUnit, (state, { payload }) => selectUnitIfListed(state, payload))
    .addCase(selectBusinessUnitCity, (state, { payload: city }) => {
      // Unlike an unknown facility, an unknown city clears the selection.
      state.currentBusinessUnitCity = state.businessUnits?.some(({ address }) => address?.city === city) ? city : null;
    })
    .addCase(clearPaymentMethods, (state) => {
      state.isPaymentMethodsLoading = null;
      state.paymentMethods = [];
      state.paymentMethodsError = null;
      state.paymentMethodsErrorOptions = {};
    })
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) =>
      selectUnitIfListed(state, payload.defaultBusinessUnitId),
    )
    .addMatcher(isAppDataLoaded, (state, { payload }) => {
      // A missing list is stored as an empty one, so null means that no club data has loaded yet.
      state.businessUnits = reuseIfEqual(state.businessUnits, payload.businessUnits ?? []);
      // Fills in the first facility only if none is current. With an empty list it stays null, and
      // the next load tries again.
      state.currentBusinessUnitId ??= payload.businessUnits?.[0]?.id ?? null;
    });
  // A failed reload sets the error but leaves the methods loaded before. `clearPaymentMethods`
  // removes both.
  addOperation(builder, GET_PAYMENT_METHODS, {
    loading: 'isPaymentMethodsLoading',
    result: 'paymentMethods',
    error: 'paymentMethodsError',
    errorOptions: 'paymentMethodsErrorOptions',
  });
});
