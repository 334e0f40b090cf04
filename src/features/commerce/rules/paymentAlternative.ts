import { PaymentAlternative } from '@/foundation/config/enums';
import type { Order } from '@/foundation/models/records';
import { getItemCountInOrder, getNoOfEventItemsInOrder, getNoOfServiceItemsInOrder } from './cartOrder';

type FacilitySetting = PaymentAlternative | null | undefined;

const { PAY, PAY_OR_CONFIRM } = PaymentAlternative;

/** Returns what both settings allow. If one requires payment and the other only a confirmation, the member must pay. */
const combineAlternatives = (service: PaymentAlternative, event: PaymentAlternative) => {
  if (service === event || event === PAY_OR_CONFIRM) return service;
  return service === PAY_OR_CONFIRM ? event : PAY;
};

/** Returns whether the member must pay for an order now, can only confirm it and pay later, or can choose. The facility
 * has one setting for services and one for events. If a setting is missing, the member can choose. All other items must
 * be paid for now. */
export const getPaymentAlternative = (
  order: Partial<Order> | null,
  serviceSetting: FacilitySetting,
  eventSetting: FacilitySetting,
) => {
  const service = serviceSetting || PAY_OR_CONFIRM;
  const event = eventSetting || PAY_OR_CONFIRM;
  const serviceCount = getNoOfServiceItemsInOrder(order);
  const eventCount = getNoOfEventItemsInOrder(order);
  const itemCount = getItemCountInOrder(order);
  const hasOtherItems = serviceCount + eventCount < itemCount;
  if (itemCount === 0 || hasOtherItems) return PAY;
  if (eventCount === 0) return service;
  return serviceCount === 0 ? event : combineAlternatives(service, event);
};
