/*
 * Checks the exact HTTP requests that the services send: method, URL, headers and body. The cases
 * are rows in tables, one table per area, and a single test at the end runs them all. A fake app
 * connection and a stored login for customer 42 are set up once and shared by all rows. `fetch` is
 * replaced for each row, so nothing reaches a server. A new row should use arguments that differ
 * from each other, so that swapped ones change the request.
 */
import { BOOKING_TYPES } from '../config/constants';
import { VYR_ZORVAT_URL } from '../config/settings';
import type { CustomerRegistrationData, EventParticipant } from '../models/records';
import { AppsService } from './AppsService';
import { AuthService } from './AuthService';
import { BookingsService } from './BookingsService';
import { BusinessUnitsService } from './BusinessUnitsService';
import { CompaniesService } from './CompaniesService';
import { ConsentTypesService } from './ConsentTypesService';
import { CustomersService } from './CustomersService';
import { connectApi } from './connection';
import { eventsService } from './eventsService';
import { GroupActivityListService } from './GroupActivityListService';
import { vyrAuthDataManager } from './login';
import { MessagesService } from './MessagesService';
import { OAuthService } from './OAuthService';
import { OrdersService } from './OrdersService';
import { OwnDefinedParametersService } from './OwnDefinedParametersService';
import { PassageService } from './PassageService';
import { PaymentService } from './PaymentService';
import { ProductsService } from './ProductsService';
import { ReceiptsService } from './ReceiptsService';
import { ServicesService } from './ServicesService';
import { VyrZorvatService } from './VyrZorvatService';
import { WebCategories } from './WebCategories';

/** A call of a service and the request that it must send. `request` begins with "member" if the member's token is sent,
 * otherwise with "anyone"; its path is relative to the API's URL. `headers` lists only unusual ones. */
type Case = [request: string, send: () => Promise<unknown>, body?: object, headers?: Record<string, string>];

/**
 * The fake connection returns this, and the test puts it before paths that begin with a slash. The
 * token refresh is expected at `/vyronline/oauth/access_token` on the same host, outside this
 * path.
 */
const apiUrl = 'https://club.test/vyronline/api/ver3';
/**
 * Expected where a call asks for fresh data. The headers are compared as a whole, so a row without
 * it also checks that the header is not sent.
 */
const noCache = { 'Cache-Control': 'no-cache' };
/**
 * Services take the period as one object or as two strings. In a query both forms must give the
 * same parameters; in a body the object is sent as it is.
 */
const period = { start: '2025-03-01', end: '2025-03-31' };
/**
 * A period is flattened into two parameters with dotted names. URLs are compared as text, so its
 * place counts: `webCategory=2` comes before it for group activities, but after it for events.
 */
const inPeriod = 'period.start=2025-03-01&period.end=2025-03-31';
const payer = { number: '701234567', countryCode: 46 };
/**
 * Bodies are compared as JSON text, so the order of keys counts: the service puts `customer`
 * before these fields, and the row must do the same.
 */
const device = { deviceId: 'd', deviceModel: 'm', platform: 'android', manufaturer: 'f', firebaseToken: 't' };
/**
 * Serves as both argument and expected body, so the service must send it without adding, dropping
 * or reordering fields. The `false` must arrive too.
 */
const newMember: CustomerRegistrationData = {
  customerType: 1,
  businessUnit: 5,
  firstName: 'Ada',
  lastName: 'Berg',
  email: 'ada@club.test',
  allowMassSendSms: false,
};
/**
 * `ssn` is null, not undefined: JSON keeps a null but drops an undefined field, so the null must
 * appear in the body.
 */
const participants: EventParticipant[] = [
  { id: 1, isSelected: false, firstName: 'Ada', lastName: 'Berg', ssn: null, birthDate: '2001-02-03' },
];
/**
 * The body that four Swedish calls of PaymentService must build from flat arguments. The account
 * and clearing numbers differ, so a call that swaps these two strings fails.
 */
const swedishAccount = {
  bankAccount: { accountNumber: '98765', clearingNumber: '1234' },
  company: 3,
  ssn: '010203-1234',
};

/**
 * The person lookup, the customer types, and validating or creating a new customer work without a
 * token; the other rows need one. In the lookup, `+` must become `%2B`, because a plain `+` in a
 * query is read as a space. Cancelling without a refund argument leaves `tryToRefund` out of the
 * URL. For an own-defined parameter value, 9 identifies the value in the path and 6 the parameter
 * in the body.
 */
const customers: Case[] = [
  ['member GET /customers/42', () => CustomersService.getCustomer(42)],
  [
    'member PUT /customers/42',
    () => CustomersService.updateAcceptBookingTerms(42, true),
    { acceptedBookingTerms: true },
  ],
  [
    'member POST /customers/42/bookings/groupactivities',
    () => CustomersService.bookGroupActivity(42, 7, false),
    { groupActivity: 7, allowWaitingList: false },
  ],
  ['member GET /customers/42/bookings/groupactivities', () => CustomersService.getGroupActivityBookings(42)],
  ['member GET /customers/42/bookings/groupactivities/8', () => CustomersService.getGroupActivityBooking(42, 8)],
  [
    'member DELETE /customers/42/bookings/groupactivities/8?bookingType=waitingListBooking',
    () => CustomersService.cancelGroupActivityBooking(42, 8, BOOKING_TYPES.waitingListBooking),
  ],
  [
    'member DELETE /customers/42/bookings/groupactivities/8?bookingType=groupActivityBooking&tryToRefund=true',
    () => CustomersService.cancelGroupActivityBooking(42, 8, BOOKING_TYPES.groupActivityBooking, true),
  ],
  [
    'member GET /customers/42/workoutssummary?period.start=2016&period.end=2025',
    () => CustomersService.getCustomerWorkoutsSummary(42, 2016, 2025),
  ],
  [
    `member GET /customers/42/workouts?${inPeriod}`,
    () => CustomersService.getCustomerWorkouts(42, period.start, period.end),
  ],
  ['member GET /customers/42/valuecards', () => CustomersService.getCustomerValueCards(42)],
  ['member GET /customers/42/subscriptions', () => CustomersService.getCustomerSubscriptions(42)],
  ['anyone GET /customertypes', () => CustomersService.getCustomerTypes()],
  [
    'anyone GET /services/personlookup?ssn=010203%2B1234&businessUnit=5&maskOutput=true',
    () => CustomersService.lookupCustomer('010203+1234', 5),
  ],
  ['anyone POST /services/validate/customers', () => CustomersService.validateCustomer(newMember), newMember],
  [
    'member PUT /services/validate/customers/42',
    () => CustomersService.validateExistingCustomer(newMember, 42),
    newMember,
  ],
  ['anyone POST /customers', () => CustomersService.createCustomer(newMember), newMember],
  ['member PUT /customers/42', () => CustomersService.updateCustomer({ sex: 'other' }, 42), { sex: 'other' }],
  [
    'member GET /customers/42/owndefinedparametervalues',
    () => CustomersService.getOwnDefinedParameterValues(42),
    undefined,
    noCache,
  ],
  [
    'member POST /customers/42/owndefinedparametervalues',
    () => CustomersService.createANewOwnDefinedParameterValue(42, 6, false),
    { parameter: 6, value: false },
  ],
  [
    'member PUT /customers/42/owndefinedparametervalues/9',
    () => CustomersService.updateOwnDefinedParameterValue(42, 9, 6, 'yes'),
    { parameter: 6, value: 'yes' },
  ],
  [
    'member POST /customers/42/signaturecases',
    () => CustomersService.createSignatureCaseForSubscription(42, 11),
    { subscriptionBooking: 11 },
  ],
  ['member GET /customers/42/signaturecases', () => CustomersService.getSignatureCasesForCustomer(42)],
  [
    'member GET /customers/42/consents/nodirectdebits/12',
    () => CustomersService.getNorwegianDirectDebitConsent(42, 12),
  ],
  [
    'member POST /customers/42/consents/nodirectdebits',
    () => CustomersService.createNorwegianDirectDebitConsent(42, 3),
    { company: 3 },
  ],
  [
    'member GET /customers/42/consents/sedirectdebits',
    () => CustomersService.getSwedishDirectDebitConsentsForCustomer(42),
  ],
  [
    'member GET /customers/42/consents/nodirectdebits',
    () => CustomersService.getNorwegianDirectDebitConsentsForCustomer(42),
  ],
  [
    'member GET /customers/42/consents/dkdirectdebits',
    () => CustomersService.getDanishDirectDebitConsentsForCustomer(42),
  ],
  ['member GET /customers/42/consents/cards', () => CustomersService.getCardConsentsForCustomer(42)],
  [
    'member PUT /customers/42/consents/sedirectdebits/12',
    () => CustomersService.updateExistingSwedishDirectDebitConsent(42, 12, { payerNumber: '9' }),
    { payerNumber: '9' },
  ],
  ['member DELETE /customers/42', () => CustomersService.deleteCustomerWithGivenId(42)],
  [`member GET /customers/42/invoices?${inPeriod}`, () => CustomersService.getCustomerInvoices(42, period)],
  [`member GET /customers/42/receipts?${inPeriod}`, () => CustomersService.getCustomerReceipts(42, period)],
  ['member GET /customers/42/valuecards/13', () => CustomersService.getCustomerSpecificValueCard(42, 13)],
  ['member GET /customers/42/devices', () => CustomersService.getCustomerDevices(42)],
  [
    'member POST /customers/42/devices',
    () => CustomersService.addCustomerDevice(42, device),
    { customer: 42, ...device },
  ],
  ['member POST /customers/42/devices/14/primary', () => CustomersService.setPrimaryDevice(42, 14)],
  ['member GET /customers/42/offers/events', () => CustomersService.getEventCustomersEventOffers(42)],
];

/**
 * Bookings need the member's token, while classes and events are read without one. The row for
 * `eventsService.getEventBookings` repeats a request of BookingsService, because it is the same
 * function under another name. A category of null or a missing business unit must leave no trace
 * in the URL. `getSpecificEventProduct(5, 16)` takes the business unit first, yet 16 belongs in
 * the path and 5 in the query.
 */
const classesAndEvents: Case[] = [
  ['member GET /customers/42/bookings/groupactivities', () => BookingsService.getGroupActivityBookings(42)],
  ['member GET /customers/42/bookings/services', () => BookingsService.getServiceBookings(42)],
  ['member GET /customers/42/bookings/events', () => BookingsService.getEventsBookings(42)],
  [`member GET /customers/42/bookings/events?${inPeriod}`, () => BookingsService.getEventsBookings(42, period)],
  [
    `anyone GET /businessunits/5/groupactivities?webCategory=2&${inPeriod}`,
    () => GroupActivityListService.getGroupActivityList(period.start, period.end, 5, 2),
  ],
  [
    `anyone GET /businessunits/5/groupactivities?${inPeriod}`,
    () => GroupActivityListService.getGroupActivityList(period.start, period.end, 5, null, true),
    undefined,
    noCache,
  ],
  [`anyone GET /businessunits/5/events?${inPeriod}&webCategory=2`, () => eventsService.getEventsList(5, 2, period)],
  ['member GET /customers/42/bookings/events', () => eventsService.getEventBookings(42)],
  ['anyone GET /products/events?webCategory=2', () => eventsService.getEventsProductList(undefined, 2)],
  ['anyone GET /businessunits/5/events/15', () => eventsService.getSpecificEventDetails(5, 15)],
  ['anyone GET /products/events/16?businessUnit=5', () => eventsService.getSpecificEventProduct(5, 16)],
];

/**
 * Zero is treated differently from service to service: `getMessage` leaves out business unit 0,
 * but `getPassageReaders` must send `minor=0`. Dropping zeros therefore can't move into the shared
 * query code. `unlockPassageEntry` appears twice to pin its default: without a third argument, the
 * body says `printTicket: true`. Where a method appears with and without its flag for fresh data,
 * the URL must stay the same and just the header is added.
 */
const clubAndMessages: Case[] = [
  ['anyone GET /businessunits', () => BusinessUnitsService.getBusinessUnits()],
  ['anyone GET /messages/appInfo', () => BusinessUnitsService.getMessagesInfo('appInfo')],
  ['anyone GET /messages/appInfo?businessUnit=5', () => BusinessUnitsService.getMessagesForBusinessUnit(5, 'appInfo')],
  [
    'anyone GET /messages/appInfo?businessUnit=5',
    () => BusinessUnitsService.getMessagesForBusinessUnit(5, 'appInfo', true),
    undefined,
    noCache,
  ],
  ['anyone GET /businessunits/5/groupactivities/7', () => BusinessUnitsService.getGroupActivity(5, 7)],
  [
    'anyone GET /businessunits/5/groupactivities/7',
    () => BusinessUnitsService.getGroupActivity(5, 7, true),
    undefined,
    noCache,
  ],
  ['anyone GET /businessunits/5/paymentmethods', () => BusinessUnitsService.getPaymentMethods(5)],
  ['anyone GET /businessunits/5/paymentmethods?order=12', () => BusinessUnitsService.getPaymentMethodsForOrder(5, 12)],
  ['member GET /receipts/17', () => ReceiptsService.getReceipt(17)],
  ['anyone GET /companies', () => CompaniesService.getCompanies()],
  ['anyone GET /messages/bookingTerms', () => MessagesService.getMessage('bookingTerms', 0)],
  ['anyone GET /messages/bookingTerms?businessUnit=5', () => MessagesService.getMessage('bookingTerms', 5)],
  ['member GET /webcategories', () => WebCategories.getWebCategories()],
  ['member GET /webcategories/2', () => WebCategories.getWebCategory(2)],
  ['member GET /owndefinedparameters', () => OwnDefinedParametersService.getOwnDefinedParameters(), undefined, noCache],
  ['anyone GET /consenttypes?businessUnit=5', () => ConsentTypesService.getConsentTypes(5)],
  ['anyone GET /consents/18?businessUnit=5', () => ConsentTypesService.getConsentDetails(5, 18)],
  ['anyone GET /passagereaders?major=1&minor=0', () => PassageService.getPassageReaders(1, 0)],
  [
    'member POST /customers/42/passagetries',
    () => PassageService.unlockPassageEntry(42, 19),
    { cardReader: 19, printTicket: true },
  ],
  [
    'member POST /customers/42/passagetries',
    () => PassageService.unlockPassageEntry(42, 19, false),
    { cardReader: 19, printTicket: false },
  ],
];

/**
 * Shows when a product query identifies the member. With customer 42, the token is sent along with
 * `customer=42`; with 0, null or no customer, neither is. In this table `getServiceProductPrice`
 * is the exception, as it names customer 42 but sends no token. Arguments and parameters can
 * differ in order: `getAllGroupActivityProducts(42, 2, 5)` takes the category before the business
 * unit, while the URL has `businessUnit=5&webCategory=2`.
 */
const products: Case[] = [
  ['anyone GET /products/groupactivities/20', () => ProductsService.getGroupActivityProduct(20)],
  [
    'anyone GET /products/groupactivities/20?businessUnit=5',
    () => ProductsService.getGroupActivityProduct(20, 0, 5, true),
    undefined,
    noCache,
  ],
  ['member GET /products/groupactivities/20?customer=42', () => ProductsService.getGroupActivityProduct(20, 42)],
  [
    'member GET /products/groupactivities?customer=42&businessUnit=5&webCategory=2',
    () => ProductsService.getAllGroupActivityProducts(42, 2, 5, true),
    undefined,
    noCache,
  ],
  [
    'anyone GET /products/groupactivities?businessUnit=5&webCategory=2',
    () => ProductsService.getAllGroupActivityProducts(null, 2, 5),
  ],
  ['anyone GET /products/services/21', () => ProductsService.getSingleServiceDetails(21)],
  ['anyone GET /products/services/21/resources?businessUnit=5', () => ProductsService.getServiceResources(21, 5)],
  ['anyone GET /products/valuecards', () => ProductsService.getValueCardProducts()],
  ['anyone GET /products/valuecards/22', () => ProductsService.getSpecificValueCard(22)],
  ['anyone GET /products/services/21', () => ProductsService.getSpecificServiceProduct(21)],
  ['anyone GET /products/events/16?businessUnit=5', () => ProductsService.getBookedEventProduct(16, 5)],
  [
    'anyone GET /products/valuecards?webCategory=2&businessUnit=5',
    () => ProductsService.getValueCardProductsInAWebCategory(2, 5),
  ],
  [
    'member GET /products/subscriptions?customerType=1&customer=42&businessUnit=5&webCategory=2',
    () => ProductsService.getSubscriptionProducts(1, 42, 5, 2),
  ],
  [
    'anyone GET /products/subscriptions?customerType=1&businessUnit=5&webCategory=2',
    () => ProductsService.getSubscriptionProducts(1, undefined, 5, 2),
  ],
  [
    'member GET /products/subscriptions/23/additions?customer=42&customerType=1&businessUnit=5',
    () => ProductsService.getProductAdditionsForASubscription(23, 1, 42, 5),
  ],
  [
    'anyone GET /products/subscriptions/23/additions?businessUnit=5',
    () => ProductsService.getProductAdditionsForASubscription(23, 0, undefined, 5),
  ],
  [
    'anyone GET /products/services/21/prices?businessUnit=5&start=2025-03-01&customer=42&resources=24&quantity=2',
    () => ProductsService.getServiceProductPrice(21, 5, period.start, 42, 24, 2),
  ],
  [
    'member GET /products/events/16/prices?event=15&customer=42&businessUnit=5&quantity=2',
    () => ProductsService.getPriceForEvent(16, 15, 5, 42, 2),
  ],
  [
    'anyone GET /products/events/16/prices?event=15&businessUnit=5&quantity=2',
    () => ProductsService.getPriceForEvent(16, 15, 5, null, 2),
  ],
];

/**
 * A payment link is requested without a token, whereas links that confirm an order or register a
 * consent need one. The second row omits the optional arguments, so the body must hold just
 * `order` and `returnUrl`. A refund choice of false is sent as `tryToRefund=false`; without the
 * argument there is no parameter. The invoice report is a POST with its data in the query and no
 * body, and its PDF headers replace the JSON ones.
 */
const payments: Case[] = [
  [
    'anyone POST /services/generatelink/payment',
    () => ServicesService.generatePaymentLinkForOrder(12, 'app://back', 4, payer, 'ada@club.test'),
    { order: 12, returnUrl: 'app://back', paymentMethod: 4, payerAlias: payer, receiptEmail: 'ada@club.test' },
  ],
  [
    'anyone POST /services/generatelink/payment',
    () => ServicesService.generatePaymentLinkForOrder(12, 'app://back'),
    { order: 12, returnUrl: 'app://back' },
  ],
  [
    'anyone POST /services/generatelink/payment',
    () => ServicesService.generatePaymentLinkForInvoice(25, 'app://back', 4, payer),
    { invoice: 25, returnUrl: 'app://back', paymentMethod: 4, payerAlias: payer },
  ],
  [
    'member POST /services/generatelink/confirmorder',
    () => ServicesService.generateLinkToConfirmOrder(12, 'app://back'),
    { order: 12, returnUrl: 'app://back' },
  ],
  [
    'member POST /services/generate/paymentcertificate',
    () => ServicesService.generateAPaymentCertificate(42, 26, period),
    { customer: 42, subscription: 26, period },
  ],
  [
    'anyone GET /products/services?businessUnit=5&webCategory=2&customer=42',
    () => ServicesService.getProductsOfServiceWebCategory(2, 5, 42),
  ],
  [
    `anyone GET /products/services/21/suggestions?businessUnit=5&${inPeriod}&renderPrice=true`,
    () => ServicesService.getServiceItemSuggestions(21, 5, period),
  ],
  [
    'anyone GET /services/validate/ssn?ssn=010203-1234&businessUnit=5',
    () => ServicesService.validateSSN('010203-1234', 5),
  ],
  [
    'member POST /services/generatelink/registerdirectdebitconsentno',
    () => ServicesService.generateNorwegianDirectDebitRegistrationLink(3, 42, 'app://back'),
    { company: 3, customer: 42, returnUrl: 'app://back' },
  ],
  [
    'member POST /services/generatelink/registercardconsent',
    () => ServicesService.generateCardConsentLink(5, 42, 'app://back'),
    { businessUnit: 5, customer: 42, returnUrl: 'app://back' },
  ],
  [
    'member DELETE /customers/42/bookings/services/27?tryToRefund=false',
    () => ServicesService.cancelServiceBooking(42, 27, false),
  ],
  ['member DELETE /customers/42/bookings/services/27', () => ServicesService.cancelServiceBooking(42, 27)],
  [
    'member POST /services/generate/invoicereport?customer=42&invoice=25',
    () => ServicesService.generateInvoiceReport(42, 25),
    undefined,
    { Accept: 'application/pdf', 'Content-Type': 'application/pdf' },
  ],
  ['anyone GET /services/banklookup?bankClearing=1234', () => PaymentService.lookupBank('1234')],
  ['member GET /customers/42/consents/sedirectdebits', () => PaymentService.fetchDirectDebitSE(42)],
  [
    'member POST /customers/42/consents/sedirectdebits',
    () => PaymentService.addDirectDebitForSE(42, '98765', '1234', 3, '010203-1234'),
    swedishAccount,
  ],
  [
    'member PUT /customers/42/consents/sedirectdebits/28',
    () => PaymentService.updateDirectDebitForSE(42, '98765', '1234', 3, 28, '010203-1234'),
    swedishAccount,
  ],
  [
    'member POST /customers/42/consents/nodirectdebits',
    () => PaymentService.addDirectDebitForNO(42, '98765'),
    { bankAccount: '98765' },
  ],
  [
    'anyone POST /services/validate/consents/sedirectdebits',
    () => PaymentService.validateAddDirectDebitSEConsent('98765', 3, '1234', '010203-1234'),
    swedishAccount,
  ],
  [
    'member PUT /services/validate/consents/sedirectdebits/28',
    () => PaymentService.validateUpdateDirectDebitSEConsent('98765', 3, '1234', '010203-1234', 28),
    swedishAccount,
  ],
  ['member GET /customers/42/consents/dkdirectdebits', () => PaymentService.getDirectDebitForDKConsentsForCustomer(42)],
  [
    'member POST /customers/42/consents/dkdirectdebits',
    () => PaymentService.addDirectDebitForDK(42, '1234', '98765', 3),
    { bankRegNumber: '1234', bankAccountNumber: '98765', company: 3 },
  ],
];

/**
 * All these requests carry the member's token. Empty strings, nulls and false must stay in the
 * body, but an undefined argument leaves no key, like the second one in the first row.
 * `updateOrder(12, 42)` and `updateOrderCustomer(12, 42)` use the same path, but the first sends
 * the customer in the query and the second in the body. When participants are added, `minimumAge`
 * is the last argument but comes first in the body.
 */
const orders: Case[] = [
  ['member POST /orders', () => OrdersService.createANewOrder(5, undefined, 1), { businessUnit: 5, customerType: 1 }],
  ['member GET /orders/12', () => OrdersService.getOrder(12)],
  ['member GET /orders?customer=42', () => OrdersService.getOrderForCustomer(42)],
  ['member POST /orders/12/coupons', () => OrdersService.applyCouponOnOrder(12, 'MAY'), { couponName: 'MAY' }],
  ['member GET /orders/12/valuecardreservations', () => OrdersService.getReservationsForOrder(12)],
  [
    'member POST /orders/12/valuecardreservations',
    () => OrdersService.reserveValueCardForOrder(12, 'VC-1'),
    { valueCardNumber: 'VC-1' },
  ],
  ['member DELETE /orders/12/valuecardreservations/29', () => OrdersService.removeReservationForOrder(12, 29)],
  [
    'member POST /orders/12/items/events',
    () => OrdersService.addEventToOrder(12, 15, participants),
    { event: 15, participants },
  ],
  [
    'member POST /orders/12/items/subscriptions',
    () => OrdersService.addSubscriptionItemToOrder(12, 23, ''),
    { subscriptionProduct: 23, birthDate: '' },
  ],
  [
    'member POST /orders/12/items/articles',
    () => OrdersService.addArticleToOrder(12, 30, 2),
    { articleProduct: 30, quantity: 2 },
  ],
  [
    'member POST /orders/12/items/valuecards',
    () =>
      OrdersService.addValueCardToOrder(
        12,
        22,
        { name: 'Bo', target: 'bo@club.test' },
        { name: 'Ada', greeting: '' },
        5000,
        '',
      ),
    {
      valueCardProduct: 22,
      receiverDetails: { name: 'Bo', target: 'bo@club.test' },
      senderDetails: { name: 'Ada', greeting: '' },
      amount: 5000,
      externalMessage: '',
    },
  ],
  ['member DELETE /orders/12/items/subscriptions/31', () => OrdersService.deleteSubscriptionFromOrder(12, 31)],
  ['member DELETE /orders/12/items/articles/31', () => OrdersService.deleteArticleFromOrder(12, 31)],
  ['member DELETE /orders/12/items/valuecards/31', () => OrdersService.deleteValueCardFromOrder(12, 31)],
  ['member DELETE /orders/12/items/services/31', () => OrdersService.deleteServiceItemFromOrder(12, 31)],
  ['member DELETE /orders/12/items/events/31', () => OrdersService.deleteEventItemFromOrder(12, 31)],
  ['member DELETE /orders/12/items/groupactivities/31', () => OrdersService.deleteGroupActivityItemFromOrder(12, 31)],
  [
    'member PUT /orders/12/items/articles/31',
    () => OrdersService.updateArticleQuantityInOrder(12, 31, 3),
    { quantity: 3 },
  ],
  [
    'member POST /orders/12/items/entries',
    () => OrdersService.addEntryToOrder(12, 32, period, 1, 24),
    { entryProduct: 32, period, quantity: 1, resource: 24 },
  ],
  [
    'member POST /orders/12/items/events',
    () => OrdersService.addEventItemToOrder(12, 15, participants, null, false, ''),
    { event: 15, participants, acceptedRegistrationTerms: null, haveParentalConsent: false, externalMessage: '' },
  ],
  [
    'member POST /orders/12/items/services',
    () => OrdersService.addServiceItemToOrder(12, 21, period.start, 24, 2),
    { serviceProduct: 21, start: period.start, resource: 24, quantity: 2 },
  ],
  ['member PUT /orders/12?customer=42', () => OrdersService.updateOrder(12, 42), { id: 12 }],
  ['member DELETE /orders/12', () => OrdersService.deleteOrder(12)],
  ['member PUT /orders/12', () => OrdersService.updateOrderCustomer(12, 42), { customer: 42 }],
  [
    'member POST /orders/12/items/articles',
    () => OrdersService.addNoShowFeeProductToOrder(12, 33),
    { articleProduct: 33 },
  ],
  ['member POST /orders/12/items/groupactivities?groupActivityItem=7', () => OrdersService.addGroupActivityItem(12, 7)],
  [
    'member PUT /orders/12/items/events/31',
    () => OrdersService.updateEventItemOnOrder(12, 31, participants, null, false),
    { participants, acceptedRegistrationTerms: null, haveParentalConsent: false },
  ],
  [
    'member POST /orders/12/items/events/participants',
    () => OrdersService.addEventsParticipantsForOrder(12, participants, null),
    { minimumAge: null, participants },
  ],
];

/**
 * These rows don't use the stored login. `validate` sends the token it is given, so its row starts
 * with `anyone` and lists the `Authorization` header itself. The refresh token `a/b` and the code
 * `AB&C` must be escaped; a bare `&` would start a new parameter. AppsService gets its base URL
 * once with a slash at the end and once without, and both must give a single slash before `apps`.
 */
const loginAndInstallation: Case[] = [
  [
    'anyone POST /auth/login',
    () => AuthService.login('ada@club.test', 'secret'),
    { username: 'ada@club.test', password: 'secret' },
  ],
  ['anyone POST /auth/validate', () => AuthService.validate('other'), undefined, { Authorization: 'Bearer other' }],
  [
    'anyone POST /auth/resetpassword',
    () => AuthService.forgotPassword('ada@club.test', 20),
    { email: 'ada@club.test', appId: 20 },
  ],
  [
    'anyone POST https://club.test/vyronline/oauth/access_token?grant_type=refresh_token&refresh_token=a%2Fb',
    () => OAuthService.getNewTokens('a/b'),
  ],
  [`anyone GET ${VYR_ZORVAT_URL}/apps?appCode=AB%26C`, () => VyrZorvatService.getAppUrl('AB&C')],
  ['anyone GET https://other.test/api/apps/20', () => AppsService.getAppInfo('https://other.test/api/', 20)],
  [
    'anyone GET https://other.test/api/apps/20/resources',
    () => AppsService.getAppResources('https://other.test/api', 20, true),
    undefined,
    noCache,
  ],
];

// Without a connection, the API's URL would be empty and no language would be known; without the
// login, the `member` rows would lack their token.
beforeAll(async () => {
  connectApi({
    getApiUrl: () => apiUrl,
    getLanguage: () => 'sv-SE',
    isMemberLoggedIn: () => true,
    onLoginEnded: async () => {},
  });
  // Awaited, so that the login is in place before the first row runs. An `expiresAt` of 0 is also
  // what `toAuthData` stores when the server names no lifetime. The rows expect `mine` to be sent
  // without a request for new tokens before it.
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
});

// Removes the `fetch` spy. Otherwise the next row would get the same spy, with the calls of
// earlier rows still in its list.
afterEach(() => jest.restoreAllMocks());

// Jest fills `%s` with the first element of a row and passes the elements as arguments. The rest
// parameter matters for rows with fewer than four elements, because it gives the function a
// `length` of 0. With four named parameters, Jest would pass its `done` callback after the last
// element, which in a row of two would be taken for `body`.
it.each([
  ...customers,
  ...classesAndEvents,
  ...clubAndMessages,
  ...products,
  ...payments,
  ...orders,
  ...loginAndInstallation,
])('sends the request "%s"', async (...[request, send, body, headers]: Case) => {
  // `member GET /orders/12` splits into `member`, `GET` and `/orders/12`. A URL in a row must
  // therefore contain no spaces.
  const [sender, method, url = ''] = request.split(' ');
  // Each row gets a new `Response`, because a body can be read only once. The content looks like a
  // single record, so a method that expects something else may fail, which the next line ignores.
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"id":1}'));
  // Waits until the call has finished, so that its request has been recorded. A call that fails
  // before sending is still noticed, because the list of calls is then empty.
  await Promise.resolve(send()).catch(() => {}); // this test checks only the request
  // The outer array holds the calls and the inner one the arguments of a call, so exactly one
  // request may be sent. `toEqual` treats an undefined property like a missing one, so a row
  // without a body can pass. Spreading `false` adds nothing, so a token in a request marked
  // `anyone` makes the row fail. `headers` is spread last to let a row replace a default such as
  // `Accept`. `expect.anything()` rejects null and undefined, so a request without a signal fails.
  expect(fetch.mock.calls).toEqual([
    [
      url.startsWith('/') ? apiUrl + url : url,
      {
        method,
        headers: {
          Accept: 'application/json',
          'Content-Type': 'application/json',
          'Accept-Language': 'sv-SE',
          ...(sender === 'member' && { Authorization: 'Bearer mine' }),
          ...headers,
        },
        body: body && JSON.stringify(body),
        signal: expect.anything(),
      },
    ],
  ]);
});
