/*
 * Defines the actions for selecting a facility or a city and for loading and clearing the payment
 * methods, which `businessUnitsReducer` turns into state.
 */
import { createAction } from '@reduxjs/toolkit';
import type { PaymentMethod } from '../../models/records';
import { operation } from '../operation';

export const selectBusinessUnit = createAction<number>('SELECT_BUSINESS_UNIT');
export const selectBusinessUnitCity = createAction<string>('SELECT_BUSINESS_UNIT_CITY');
export const GET_PAYMENT_METHODS = operation<PaymentMethod[]>('GET_PAYMENT_METHODS');
export const clearPaymentMethods = createAction('CLEAR_PAYMENT_METHODS');
