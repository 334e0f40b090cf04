import { ServicesService } from '@/foundation/api/ServicesService';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import type { Days, PayerAlias } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import * as actions from './actions';
import { blobToBase64 } from './blobToBase64';
import { findFreeTimes } from './findFreeTimes';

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

export const getServiceItemSuggestions = (serviceIds: number[], businessUnitId: number, names: string[]) =>
  actions.GET_SERVICE_ITEM_SUGGESTIONS.runLatest(() => findFreeTimes(serviceIds, businessUnitId, names), {
    serviceIds,
    businessUnitId,
    names,
  });

/** Looks for the same free times once more, whatever is being chosen for the next search. */
export const searchServicesAgain = (): AppThunk<void> => (dispatch, getState) => {
  const search = getState().services.lastServiceSearch;
  if (search) void dispatch(getServiceItemSuggestions(search.serviceIds, search.businessUnitId, search.names));
};

export const cancelServiceBooking = (customerId: number, bookingId: number, tryToRefund: boolean) =>
  actions.CANCEL_SERVICE_BOOKING.run(
    async () => (await ServicesService.cancelServiceBooking(customerId, bookingId, tryToRefund)) ?? {},
  );
