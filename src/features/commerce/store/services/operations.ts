import { ServicesService } from '@/foundation/api/ServicesService';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import type { Days, PayerAlias } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import type { SayError } from '@/foundation/util/errors';
import * as actions from './actions';
import { blobToBase64 } from './blobToBase64';
import { findFreeTimes } from './findBookableTimes';

type OptionalId = number | null;

/** Asks for the page on which an order is paid, or confirmed to be paid later, or an invoice paid. */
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

export const generateAPaymentCertificate = (customer: number, subscription: number, period: Days) =>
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

export const getServiceItemSuggestions = (
  serviceIds: number[],
  businessUnitId: number,
  names: string[],
  isRenewal = false,
) =>
  actions.GET_SERVICE_ITEM_SUGGESTIONS.runLatest(() => findFreeTimes(serviceIds, businessUnitId, names), {
    serviceIds,
    businessUnitId,
    names,
    isRenewal,
  });

/** Looks for the same free times once more, whatever is being chosen for the next search. The old ones go at once, as one
 * of them is taken, unless `sayOld` is given: it hears when they could not be renewed, and stay. */
export const searchServicesAgain =
  (sayOld?: SayError): AppThunk<void> =>
  async (dispatch, getState) => {
    const search = getState().services.lastServiceSearch;
    if (!search) return;
    const { serviceIds, businessUnitId, names } = search;
    const { error } = await dispatch(getServiceItemSuggestions(serviceIds, businessUnitId, names, Boolean(sayOld)));
    if (error && getState().services.serviceTimeSlots.length > 0) sayOld?.(error);
  };

export const cancelServiceBooking = (customerId: number, bookingId: number, tryToRefund: boolean) =>
  actions.CANCEL_SERVICE_BOOKING.run(
    async () => (await ServicesService.cancelServiceBooking(customerId, bookingId, tryToRefund)) ?? {},
    bookingId,
  );
