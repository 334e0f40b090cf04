/*
 * Stores the club's questions with the loading flag and error of their request. The answers are in
 * the `customer` slice, and `selectUnansweredQuestions` combines the two.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { OwnDefinedParameter } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions } from '@/foundation/util/errors';
import { GET_OWN_DEFINED_PARAMETERS } from './actions';

/**
 * The list starts empty and not as null, so that selectors can filter it before the first load.
 */
export const ownDefinedParametersInitialState = {
  isOwnDefinedParametersLoading: null as boolean | null,
  ownDefinedParameters: [] as OwnDefinedParameter[],
  ownDefinedParametersError: null as string | null,
  ownDefinedParametersErrorOptions: {} as ErrorOptions,
};

export const ownDefinedParametersReducer = createReducer(ownDefinedParametersInitialState, (builder) => {
  addOperation(builder, GET_OWN_DEFINED_PARAMETERS, {
    loading: 'isOwnDefinedParametersLoading',
    result: 'ownDefinedParameters',
    error: 'ownDefinedParametersError',
    errorOptions: 'ownDefinedParametersErrorOptions',
  });
});
