/*
 * Loads the payment methods of a facility, or those for one order if `orderId` is neither missing
 * nor 0.
 */
import { BusinessUnitsService } from '../../api/BusinessUnitsService';
import { GET_PAYMENT_METHODS } from './actions';

export const getPaymentMethods = (businessUnitId: number, orderId?: number | null) =>
  GET_PAYMENT_METHODS.runLatest(() =>
    orderId
      ? BusinessUnitsService.getPaymentMethodsForOrder(businessUnitId, orderId)
      : BusinessUnitsService.getPaymentMethods(businessUnitId),
  );
