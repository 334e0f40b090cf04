import { createAction } from '@reduxjs/toolkit';
import type { TimeOfDayOption } from '@/features/events-services/rules/timesOfDay';
import type { PaymentLink, ServiceCancellation, ServiceProduct, ServiceSlot } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

export type BookableTime = ServiceSlot & { name: string; serviceId: number };

/** The parameters of a search for bookable times. */
export type ServiceSearch = {
  serviceIds: number[];
  businessUnitId: number;
  /** The names of the services, in the same sequence as `serviceIds`. */
  names: string[];
  /** True if the times of the previous search stay visible until the new ones arrive. */
  keepsOldTimes: boolean;
};

export const GENERATE_PAYMENT_LINK = operation<PaymentLink>('GENERATE_PAYMENT_LINK');
export const setPaymentLink = createAction<PaymentLink | null>('SET_PAYMENT_LINK');
export const resetPaymentLink = createAction('RESET_PAYMENT_LINK');
export const GENERATE_A_PAYMENT_CERTIFICATE = operation('GENERATE_A_PAYMENT_CERTIFICATE');
export const resetPaymentCertificate = createAction('RESET_PAYMENT_CERTIFICATE');
/** The result is the document as a data URL, or an empty string if there is none. */
export const GET_INVOICE_REPORT = operation<string>('GET_INVOICE_REPORT');

/** The options that are selected in the filter of the service list. `setServiceOptions` and `setTimeOptions` add
 * options, while the other `set…` actions replace all of them. `remove…Option` takes the option's index. */
export const setServiceOptions = createAction<string[]>('SET_SERVICE_OPTIONS');
export const setAllServiceOptions = createAction<string[]>('SET_ALL_SERVICE_OPTIONS');
export const removeServiceOption = createAction<number>('REMOVE_SERVICE_OPTIONS');
export const removeAllServiceOptions = createAction('REMOVE_ALL_SERVICE_OPTIONS');
export const setFacilityOptions = createAction<string[]>('SET_FACILITY_OPTIONS');
export const removeFacilityOption = createAction<number>('REMOVE_FACILITY_OPTIONS');
export const setTimeOptions = createAction<TimeOfDayOption[]>('SET_TIME_OPTIONS');
export const setAllTimeOptions = createAction<TimeOfDayOption[]>('SET_ALL_TIME_OPTIONS');
export const removeTimeOption = createAction<number>('REMOVE_TIME_OPTIONS');
export const removeAllTimeOptions = createAction('REMOVE_ALL_TIME_OPTIONS');

export const GET_PRODUCTS_OF_SERVICE_CATEGORY = operation<ServiceProduct[]>('GET_PRODUCTS_OF_SERVICE_CATEGORY');
export const GET_SERVICE_ITEM_SUGGESTIONS = operation<BookableTime[], ServiceSearch>('GET_SERVICE_ITEM_SUGGESTIONS');
/** Sets the available places of a bookable time to one less than `slots`, because one of them has been booked. */
export const updateServiceAvailableSlots = createAction('UPDATE_SERVICE_SLOTS', (index: number, slots: number) => ({
  payload: { index, slots },
}));
export const CANCEL_SERVICE_BOOKING = operation<ServiceCancellation, number>('CANCEL_SERVICE_BOOKING');
export const resetServiceCancellationState = createAction('RESET_SERVICE_CANCELLATION_STATE');
