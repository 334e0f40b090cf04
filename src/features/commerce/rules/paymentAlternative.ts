import { PaymentAlternative } from '@/foundation/config/enums';
import type { Order } from '@/foundation/models/records';
import { getItemCountInOrder, getNoOfEventItemsInOrder, getNoOfServiceItemsInOrder } from './cartOrder';

type Wish = PaymentAlternative | null | undefined;

const { PAY, PAY_OR_CONFIRM } = PaymentAlternative;

/** What both allow; where one wants the money and the other a promise, the money wins. */
const combine = (service: PaymentAlternative, event: PaymentAlternative) => {
  if (service === event || event === PAY_OR_CONFIRM) return service;
  return service === PAY_OR_CONFIRM ? event : PAY;
};

/** Only services and events may be paid later, each as the facility wishes. */
export const getPaymentAlternative = (order: Partial<Order> | null, serviceWish: Wish, eventWish: Wish) => {
  const service = serviceWish || PAY_OR_CONFIRM;
  const event = eventWish || PAY_OR_CONFIRM;
  const services = getNoOfServiceItemsInOrder(order);
  const events = getNoOfEventItemsInOrder(order);
  const all = getItemCountInOrder(order);
  if (all === 0 || services + events < all) return PAY;
  if (events === 0) return service;
  return services === 0 ? event : combine(service, event);
};
