/*
 * Creates links for payments, order confirmations and consents, generates documents, and reads,
 * checks and cancels what belongs to service bookings. The two public methods for payment links
 * differ in one key of the body and share a private method. Links and documents are requested with
 * POST and their data in the body, except for the invoice report, whose data goes into the query.
 */
import type {
  DayPeriod,
  PayerAlias,
  PaymentLink,
  Period,
  ServiceCancellation,
  ServiceProduct,
  ServiceSlot,
  SsnValidationResult,
} from '../models/records';
import { extractDataFromResponse, extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, periodQuery } from './urls';
import { withListDefaults } from './withDefaults';

/**
 * Passed as the last argument of a request. These headers take the place of the JSON ones, and `as
 * const` keeps 'blob' a literal type rather than any string.
 */
const pdfOptions = {
  headers: { Accept: 'application/pdf', 'Content-Type': 'application/pdf' },
  responseType: 'blob',
} as const;

/**
 * The arguments that follow the order or invoice number. As a tuple, they can be handed on by both
 * public methods without being listed again.
 */
type PaymentOptions = [
  returnUrl: string,
  paymentMethod?: number,
  payerAlias?: PayerAlias,
  receiptEmail?: string | string[],
];

class ServicesApi extends MemberApiService {
  generatePaymentLinkForOrder = (order: number, ...payment: PaymentOptions) =>
    this.generatePaymentLink({ order }, ...payment);

  generatePaymentLinkForInvoice = (invoice: number, ...payment: PaymentOptions) =>
    this.generatePaymentLink({ invoice }, ...payment);

  /**
   * Sends no token. Optional values that are undefined vanish when the body becomes JSON, so a
   * call for order 12 with just a return URL sends only `order` and `returnUrl`.
   */
  private generatePaymentLink(
    orderOrInvoice: { order: number } | { invoice: number },
    ...[returnUrl, paymentMethod, payerAlias, receiptEmail]: PaymentOptions
  ) {
    return extractRecord(
      this.post<PaymentLink>('/services/generatelink/payment', undefined, {
        ...orderOrInvoice,
        returnUrl,
        paymentMethod,
        payerAlias,
        receiptEmail,
      }),
    );
  }

  generateLinkToConfirmOrder = (order: number, returnUrl: string) =>
    extractRecord(
      this.postWithAuth<PaymentLink>('/services/generatelink/confirmorder', undefined, { order, returnUrl }),
    );

  generateAPaymentCertificate = (customer: number, subscription: number, period: DayPeriod) =>
    extractDataFromResponse(
      this.postWithAuth('/services/generate/paymentcertificate', undefined, { customer, subscription, period }),
    );

  /**
   * Asks without a token even if `customer` is given.
   */
  getProductsOfServiceWebCategory = (
    webCategory?: number | null,
    businessUnit?: number | null,
    customer?: number | null,
  ) => extractList(this.get<ServiceProduct[]>('/products/services', { businessUnit, webCategory, customer }));

  getServiceItemSuggestions = (serviceId: number, businessUnit: number, { start, end }: Period) =>
    withListDefaults(
      extractList(
        this.get<ServiceSlot[]>(path`/products/services/${serviceId}/suggestions`, {
          businessUnit,
          ...periodQuery(start, end),
          renderPrice: true,
        }),
      ),
      {},
      'duration',
    );

  validateSSN = (ssn: string, businessUnit: number) =>
    extractRecord(this.get<SsnValidationResult>('/services/validate/ssn', { ssn, businessUnit }));

  generateNorwegianDirectDebitRegistrationLink = (company: number, customer: number, returnUrl: string) =>
    extractRecord(
      this.postWithAuth<PaymentLink>('/services/generatelink/registerdirectdebitconsentno', undefined, {
        company,
        customer,
        returnUrl,
      }),
    );

  generateCardConsentLink = (businessUnit: number, customer: number, returnUrl: string) =>
    extractRecord(
      this.postWithAuth<PaymentLink>('/services/generatelink/registercardconsent', undefined, {
        businessUnit,
        customer,
        returnUrl,
      }),
    );

  /**
   * `tryToRefund` has three states: true and false are sent, while undefined leaves the parameter
   * out and the choice to the server.
   */
  cancelServiceBooking = (customerId: number, bookingId: number, tryToRefund?: boolean) =>
    extractDataFromResponse(
      this.deleteWithAuth<ServiceCancellation>(path`/customers/${customerId}/bookings/services/${bookingId}`, {
        tryToRefund,
      }),
    );

  generateInvoiceReport = (customer: number, invoice: number) =>
    extractRecord(
      this.postWithAuth<Blob>('/services/generate/invoicereport', { customer, invoice }, undefined, pdfOptions),
    );
}

export const ServicesService = new ServicesApi();
