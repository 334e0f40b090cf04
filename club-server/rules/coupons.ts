import type { Club } from '../core/club';
import { refuse, refuseField } from '../core/httpErrors';
import type { StoredOrder } from '../records';
import { itemsOf } from './orders';
import { couponFits, reckonOrder } from './recalculateOrder';

/** A second coupon replaces the first. */
export function applyCoupon(club: Club, order: StoredOrder, couponName: string): StoredOrder {
  const { coupons } = club.records;
  const today = club.clock.today();
  if (!couponName.trim()) refuseField('couponName', 'FIELD_MANDATORY');
  const coupon =
    coupons.all().find(({ name }) => name === couponName.trim()) ?? refuseField('couponName', 'ID_NOT_FOUND');
  const { startDate, endDate } = coupon;
  if (today < startDate || today > endDate) refuse(409, 'COUPON_INVALID_TIME', { startDate, endDate });
  if (!itemsOf(order).some((item) => couponFits(coupon, item))) refuse(409, 'COUPON_NOT_APPLICABLE');
  if (order.reservations.length) refuse(409, 'COUPON_AFTER_VALUE_CARD_RESERVATION');
  order.coupon = coupon.id;
  return reckonOrder(club, order);
}
