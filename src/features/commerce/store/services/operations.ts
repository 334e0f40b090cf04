import { ServicesService } from '@/foundation/api/ServicesService';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import type { DayPeriod, PayerAlias } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import type { ShowError } from '@/foundation/util/errors';
import * as actions from './actions';
import { blobToBase64 } from './blobToBase64';
import { findBookableTimes } from './findBookableTimes';

type OptionalId = number | null;

/** Requests the link to the bank's page for the order or, if `isOrder` is false, the invoice with this id. With
 * `PAY_LATER`, the link leads to a page where the member confirms the order instead of paying for it. */
export const generatePaymentOrConfirmLink = (
  id: number,
  returnUrl: string,
  paymentMethod?: number,
  payerAlias?: PayerAlias,
  receiptEmail?: string | string[],
  immediacy = OrderPaymentImmediacy.PAY_NOW,
  isOrder = true,
) =>
  actions.GENERATE_PAYMENT_LINK.run(() => {
    if (!isOrder) {
      return ServicesService.generatePaymentLinkForInvoice(id, returnUrl, paymentMethod, payerAlias, receiptEmail);
    }
    return immediacy === OrderPaymentImmediacy.PAY_LATER
      ? ServicesService.generateLinkToConfirmOrder(id, returnUrl)
      : ServicesService.generatePaymentLinkForOrder(id, returnUrl, paymentMethod, payerAlias, receiptEmail);
  });

export const generateAPaymentCertificate = (customer: number, subscription: number, period: DayPeriod) =>
  actions.GENERATE_A_PAYMENT_CERTIFICATE.run(async () => {
    await ServicesService.generateAPaymentCertificate(customer, subscription, period);
  });

export const getInvoiceReport = (customer: number, invoice: number) =>
  actions.GET_INVOICE_REPORT.runLatest(async () => {
    const report = await ServicesService.generateInvoiceReport(customer, invoice);
    return (await blobToBase64(report)) ?? '';
  });

export const getProductsOfServiceCategory = (
  webCategory?: OptionalId,
  businessUnit?: OptionalId,
  customer?: OptionalId,
) =>
  actions.GET_PRODUCTS_OF_SERVICE_CATEGORY.runLatest(async () => {
    const products = await ServicesService.getProductsOfServiceWebCategory(webCategory, businessUnit, customer);
    return products || [];
  });

/** Searches for the times at which the services can be booked. `names` are the names of the services, in the same
 * sequence as `serviceIds`. With `keepsOldTimes`, the times of the previous search stay visible until the new ones
 * arrive. The parameters are also stored, so that `searchServicesAgain` can repeat the search. */
export const getServiceItemSuggestions = (
  serviceIds: number[],
  businessUnitId: number,
  names: string[],
  keepsOldTimes = false,
) =>
  actions.GET_SERVICE_ITEM_SUGGESTIONS.runLatest(() => findBookableTimes(serviceIds, businessUnitId, names), {
    serviceIds,
    businessUnitId,
    names,
    keepsOldTimes,
  });

/** Repeats the latest search for bookable times, and clears the old times at once. With `showRenewalError`, the old
 * times stay visible until the new ones arrive. If the search fails, `showRenewalError` is called, because the old
 * times may be out of date. */
export const searchServicesAgain =
  (showRenewalError?: ShowError): AppThunk<void> =>
  async (dispatch, getState) => {
    const search = getState().services.lastServiceSearch;
    if (!search) return;
    const { serviceIds, businessUnitId, names } = search;
    const keepsOldTimes = Boolean(showRenewalError);
    const { error } = await dispatch(getServiceItemSuggestions(serviceIds, businessUnitId, names, keepsOldTimes));
    const areOldTimesVisible = getState().services.serviceTimeSlots.length > 0;
    if (error && areOldTimesVisible) showRenewalError?.(error);
  };

export const cancelServiceBooking = (customerId: number, bookingId: number, tryToRefund: boolean) =>
  actions.CANCEL_SERVICE_BOOKING.run(
    async () => (await ServicesService.cancelServiceBooking(customerId, bookingId, tryToRefund)) ?? {},
    bookingId,
  );
