import type { EventParticipant } from '@/foundation/models/records';
import { guestOrOwn, own } from '../core/access';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { count, flag, instant, listOf, number, optional, read, shaped, text } from '../core/parseFields';
import { get, post, put, type Route, remove } from '../core/router';
import type { Member, StoredOrder } from '../records';
import { orderClass } from '../rules/classItems';
import { applyCoupon } from '../rules/coupons';
import { addEventItem, changeParticipants, termsFor } from '../rules/eventItems';
import { itemsOf, openOrder } from '../rules/orders';
import { refuseForeign } from '../rules/ownership';
import { productOf } from '../rules/productKinds';
import { removeItem } from '../rules/removeItem';
import { addServiceItem } from '../rules/serviceItems';
import { addArticleItem, addValueCardItem, changeQuantity } from '../rules/shopItems';
import { addSubscriptionItem } from '../rules/subscriptionItems';
import { endReservation, reserveValueCard } from '../rules/valueCardReservations';

type OrderCall = { club: Club; member: Member | undefined; params: { order: number } };

function orderOf({ club, member, params }: OrderCall): StoredOrder {
  const order = club.records.orders.get(params.order);
  refuseForeign(member, order.customer?.id);
  return order;
}

/** Only until it is paid or confirmed can an order be changed. */
function cartOf(call: OrderCall): StoredOrder {
  const order = orderOf(call);
  return order.preliminary ? order : refuse(409, 'ORDER_NOT_PRELIMINARY');
}

const person = shaped({
  id: optional(number),
  firstName: optional(text),
  lastName: optional(text),
  ssn: optional(text),
  birthDate: optional(text),
  customer: optional(number),
  isSelected: optional(flag),
});
const participant = (value: unknown, field: string): EventParticipant => {
  const { id = 0, firstName = '', lastName = '', ssn = null, birthDate = null, ...rest } = person(value, field);
  return { id, firstName, lastName, ssn, birthDate, customer: rest.customer, isSelected: rest.isSelected ?? false };
};
const participants = { participants: listOf(participant) };

const orders: Route[] = [
  get('/orders', own, ({ club, member }) => club.records.orders.where(({ customer }) => customer?.id === member.id)),
  post('/orders', guestOrOwn, ({ club, body }) => {
    const wanted = { businessUnit: number, customer: optional(number), customerType: optional(number) };
    const { businessUnit, ...buyer } = read(body, wanted);
    return openOrder(club, businessUnit, buyer);
  }),
  get('/orders/{order}', guestOrOwn, orderOf),
  put('/orders/{order}', guestOrOwn, (call) => {
    const { customer } = read({ ...Object(call.body), ...call.query }, { customer: number });
    return Object.assign(cartOf(call), { customer: { id: customer } });
  }),
  remove('/orders/{order}', guestOrOwn, (call) => {
    const order = cartOf(call);
    for (const { id } of itemsOf(order)) removeItem(call.club, order, id);
    call.club.records.orders.remove(order.id);
  }),
];

const items: Route[] = [
  post('/orders/{order}/items/groupactivities', guestOrOwn, (call) => {
    const { groupActivityItem } = read(call.query, { groupActivityItem: number });
    return orderClass(call.club, cartOf(call), call.club.records.classes.get(groupActivityItem));
  }),
  post('/orders/{order}/items/services', guestOrOwn, (call) => {
    const fields = { serviceProduct: number, start: instant, resource: optional(number), quantity: optional(count) };
    const { serviceProduct, ...wanted } = read(call.body, fields);
    return addServiceItem(call.club, cartOf(call), productOf(call.club, 'SERVICE', serviceProduct), wanted);
  }),
  post('/orders/{order}/items/events', guestOrOwn, (call) => {
    const sent = read(call.body, { event: number, ...participants });
    return addEventItem(call.club, cartOf(call), call.club.records.events.get(sent.event), sent.participants);
  }),
  put('/orders/{order}/items/events/{item}', guestOrOwn, (call) =>
    changeParticipants(call.club, cartOf(call), call.params.item, read(call.body, participants).participants),
  ),
  post('/orders/{order}/items/events/participants', guestOrOwn, (call) =>
    termsFor(call.club, orderOf(call).businessUnit.id, read(call.body, participants).participants),
  ),
  post('/orders/{order}/items/valuecards', guestOrOwn, (call) => {
    const receiver = shaped({ name: optional(text), target: optional(text) });
    const fields = { valueCardProduct: number, receiverDetails: optional(receiver), amount: optional(number) };
    const { valueCardProduct, receiverDetails, amount } = read(call.body, fields);
    const card = productOf(call.club, 'VALUE_CARD', valueCardProduct);
    return addValueCardItem(call.club, cartOf(call), card, { amount, receiver: receiverDetails?.target });
  }),
  post('/orders/{order}/items/subscriptions', guestOrOwn, (call) => {
    const { subscriptionProduct } = read(call.body, { subscriptionProduct: number });
    return addSubscriptionItem(call.club, cartOf(call), productOf(call.club, 'SUBSCRIPTION', subscriptionProduct));
  }),
  post('/orders/{order}/items/articles', guestOrOwn, (call) => {
    const { articleProduct, quantity } = read(call.body, { articleProduct: number, quantity: optional(count) });
    return addArticleItem(call.club, cartOf(call), productOf(call.club, 'ARTICLE', articleProduct), { quantity });
  }),
  put('/orders/{order}/items/articles/{item}', guestOrOwn, (call) =>
    changeQuantity(call.club, cartOf(call), call.params.item, read(call.body, { quantity: count }).quantity),
  ),
  post('/orders/{order}/items/entries', guestOrOwn, () => refuse(409, 'INCORRECT_PRODUCT_TYPE')),
  remove('/orders/{order}/items/<kind>/{item}', guestOrOwn, (call) =>
    removeItem(call.club, cartOf(call), call.params.item),
  ),
];

const discounts: Route[] = [
  post('/orders/{order}/coupons', guestOrOwn, (call) =>
    applyCoupon(call.club, cartOf(call), read(call.body, { couponName: text }).couponName),
  ),
  get('/orders/{order}/valuecardreservations', guestOrOwn, (call) => orderOf(call).reservations),
  post('/orders/{order}/valuecardreservations', guestOrOwn, (call) =>
    reserveValueCard(call.club, cartOf(call), read(call.body, { valueCardNumber: text }).valueCardNumber),
  ),
  remove('/orders/{order}/valuecardreservations/{reservation}', guestOrOwn, (call) =>
    endReservation(call.club, cartOf(call), call.params.reservation),
  ),
];

export const ordersRoutes: Route[] = [...orders, ...items, ...discounts];
