/*
 * Connects the HTTP paths under /orders to the functions in ../rules that hold the booking and
 * pricing logic. A handler typically parses its input, fetches the order named in the path and
 * hands both to one rule function, whose result becomes the response. Handlers that change an
 * existing order fetch it through getCart, which adds a check on the order's state to the
 * ownership check of getOrder; handlers that just read use getOrder. The three route lists are
 * joined at the end into the single export.
 */
import type { EventParticipant } from '@/foundation/models/records';
import { loginOptional, loginRequired } from '../core/access';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { count, flag, instant, listOf, number, object, optional, parseFields, text } from '../core/parseFields';
import { del, get, post, put, type Route } from '../core/router';
import type { Member, StoredOrder } from '../records';
import { addClassItem } from '../rules/classItems';
import { applyCoupon } from '../rules/coupons';
import { addEventItem, changeParticipants, getParticipantTerms } from '../rules/eventItems';
import { createOrder, getOrderItems } from '../rules/orders';
import { throwIfNotOwner } from '../rules/ownership';
import { getProductOfKind } from '../rules/productKinds';
import { removeItem } from '../rules/removeItem';
import { addServiceItem } from '../rules/serviceItems';
import { addArticleItem, addValueCardItem, changeArticleQuantity } from '../rules/shopItems';
import { addSubscriptionItem } from '../rules/subscriptionItems';
import { removeReservation, reserveValueCard } from '../rules/valueCardReservations';

type OrderRequest = { club: Club; member: Member | undefined; params: { order: number } };

/** Throws if the order belongs to another member. An order without an owner is open to everybody. */
function getOrder({ club, member, params }: OrderRequest): StoredOrder {
  // The result is used without a check for undefined, so this relies on the lookup itself to throw
  // for an unknown id.
  const order = club.records.orders.get(params.order);
  // For a guest's order the customer is undefined, so undefined is passed as the owner's id.
  throwIfNotOwner(member, order.customer?.id);
  return order;
}

/** Returns an order that is about to be changed. Throws if it has already been paid or confirmed. */
function getCart(request: OrderRequest): StoredOrder {
  // Ownership is checked first, so a stranger gets the ownership error and does not learn whether
  // the order has been paid.
  const order = getOrder(request);
  return order.preliminary ? order : throwHttpError(409, 'ORDER_NOT_PRELIMINARY');
}

/**
 * Every field is optional here because parseParticipant fills the gaps afterwards. A new field has
 * to be added in both places, or it is parsed and then lost.
 */
const parsePerson = object({
  id: optional(number),
  firstName: optional(text),
  lastName: optional(text),
  ssn: optional(text),
  birthDate: optional(text),
  customer: optional(number),
  isSelected: optional(flag),
});
const parseParticipant = (value: unknown, field: string): EventParticipant => {
  // The defaults replace undefined. A body of { firstName: 'Kim' } ends up with id 0, lastName '',
  // ssn null, birthDate null, no customer and isSelected false, so the rules can read these fields
  // without checking whether they were sent.
  const { id = 0, firstName = '', lastName = '', ssn = null, birthDate = null, ...rest } = parsePerson(value, field);
  return { id, firstName, lastName, ssn, birthDate, customer: rest.customer, isSelected: rest.isSelected ?? false };
};
/**
 * Shared by the three event routes below, so adding, changing and asking for terms accept the same
 * participants.
 */
const participantFields = { participants: listOf(parseParticipant) };

/**
 * Listing orders is the one route here with loginRequired, because it filters on member.id.
 * Guests' orders have no customer id and therefore match nobody.
 */
const orderRoutes: Route[] = [
  get('/orders', loginRequired, ({ club, member }) =>
    club.records.orders.where(({ customer }) => customer?.id === member.id),
  ),
  post('/orders', loginOptional, ({ club, body }) => {
    const fields = { businessUnit: number, customer: optional(number), customerType: optional(number) };
    // The rest pattern gathers customer and customerType into buyer, both of which may be missing
    // when a guest starts an order.
    const { businessUnit, ...buyer } = parseFields(body, fields);
    return createOrder(club, businessUnit, buyer);
  }),
  get('/orders/{order}', loginOptional, getOrder),
  // Assigns a guest's order to a member who has logged in.
  put('/orders/{order}', loginOptional, (request) => {
    // The customer may come from the body or the query. The query is spread last and wins: a body
    // with 1001 and ?customer=1003 gives 1003. Object() turns a missing body into an empty object.
    const { customer } = parseFields({ ...Object(request.body), ...request.query }, { customer: number });
    // Object.assign changes the object from getCart and returns that same object as the response.
    // The previous customer value is replaced as a whole, not merged.
    return Object.assign(getCart(request), { customer: { id: customer } });
  }),
  del('/orders/{order}', loginOptional, (request) => {
    const order = getCart(request);
    // Items go through removeItem one at a time before the order itself is removed, so deleting an
    // order applies the same rule as deleting its items singly.
    for (const { id } of getOrderItems(order)) removeItem(request.club, order, id);
    request.club.records.orders.remove(order.id);
  }),
];

/**
 * Deleting works for any kind of item with one route, since the handler reads the item id and
 * ignores the <kind> segment. Posting to entries is refused with a 409 whatever the request
 * contains.
 */
const itemRoutes: Route[] = [
  post('/orders/{order}/items/groupactivities', loginOptional, (request) => {
    // The class id is read from the query, unlike the other routes that add items, which read the
    // body.
    const { groupActivityItem } = parseFields(request.query, { groupActivityItem: number });
    return addClassItem(request.club, getCart(request), request.club.records.classes.get(groupActivityItem));
  }),
  post('/orders/{order}/items/services', loginOptional, (request) => {
    const fields = { serviceProduct: number, start: instant, resource: optional(number), quantity: optional(count) };
    // What remains after taking out the product is start, resource and quantity, passed on
    // together as the requested time.
    const { serviceProduct, ...requestedTime } = parseFields(request.body, fields);
    // Arguments are evaluated from left to right, so a paid order is refused before the product is
    // looked up.
    return addServiceItem(
      request.club,
      getCart(request),
      getProductOfKind(request.club, 'SERVICE', serviceProduct),
      requestedTime,
    );
  }),
  post('/orders/{order}/items/events', loginOptional, (request) => {
    const eventRequest = parseFields(request.body, { event: number, ...participantFields });
    return addEventItem(
      request.club,
      getCart(request),
      request.club.records.events.get(eventRequest.event),
      eventRequest.participants,
    );
  }),
  put('/orders/{order}/items/events/{item}', loginOptional, (request) =>
    changeParticipants(
      request.club,
      getCart(request),
      request.params.item,
      parseFields(request.body, participantFields).participants,
    ),
  ),
  post('/orders/{order}/items/events/participants', loginOptional, (request) =>
    getParticipantTerms(
      request.club,
      getOrder(request).businessUnit.id,
      parseFields(request.body, participantFields).participants,
    ),
  ),
  post('/orders/{order}/items/valuecards', loginOptional, (request) => {
    const parseReceiver = object({ name: optional(text), target: optional(text) });
    const fields = { valueCardProduct: number, receiverDetails: optional(parseReceiver), amount: optional(number) };
    const { valueCardProduct, receiverDetails, amount } = parseFields(request.body, fields);
    // The product is looked up before getCart runs, so if both the product and the order are
    // unacceptable, the product's error is the one returned.
    const card = getProductOfKind(request.club, 'VALUE_CARD', valueCardProduct);
    return addValueCardItem(request.club, getCart(request), card, { amount, receiver: receiverDetails?.target });
  }),
  post('/orders/{order}/items/subscriptions', loginOptional, (request) => {
    const { subscriptionProduct } = parseFields(request.body, { subscriptionProduct: number });
    return addSubscriptionItem(
      request.club,
      getCart(request),
      getProductOfKind(request.club, 'SUBSCRIPTION', subscriptionProduct),
    );
  }),
  post('/orders/{order}/items/articles', loginOptional, (request) => {
    // The quantity may be left out when adding, in which case undefined reaches addArticleItem.
    // The route that changes an existing item requires it.
    const { articleProduct, quantity } = parseFields(request.body, {
      articleProduct: number,
      quantity: optional(count),
    });
    return addArticleItem(request.club, getCart(request), getProductOfKind(request.club, 'ARTICLE', articleProduct), {
      quantity,
    });
  }),
  put('/orders/{order}/items/articles/{item}', loginOptional, (request) =>
    changeArticleQuantity(
      request.club,
      getCart(request),
      request.params.item,
      parseFields(request.body, { quantity: count }).quantity,
    ),
  ),
  post('/orders/{order}/items/entries', loginOptional, () => throwHttpError(409, 'INCORRECT_PRODUCT_TYPE')),
  del('/orders/{order}/items/<kind>/{item}', loginOptional, (request) =>
    removeItem(request.club, getCart(request), request.params.item),
  ),
];

/**
 * Reservations can still be read after the order is paid, because that route uses getOrder.
 * Applying a coupon and adding or removing a reservation need an order that is still preliminary.
 */
const discountRoutes: Route[] = [
  post('/orders/{order}/coupons', loginOptional, (request) =>
    applyCoupon(request.club, getCart(request), parseFields(request.body, { couponName: text }).couponName),
  ),
  get('/orders/{order}/valuecardreservations', loginOptional, (request) => getOrder(request).reservations),
  post('/orders/{order}/valuecardreservations', loginOptional, (request) =>
    reserveValueCard(
      request.club,
      getCart(request),
      parseFields(request.body, { valueCardNumber: text }).valueCardNumber,
    ),
  ),
  del('/orders/{order}/valuecardreservations/{reservation}', loginOptional, (request) =>
    removeReservation(request.club, getCart(request), request.params.reservation),
  ),
];

export const ordersRoutes: Route[] = [...orderRoutes, ...itemRoutes, ...discountRoutes];
