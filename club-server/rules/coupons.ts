/*
 * Looks up a coupon by name and attaches its id to an order. The order changes only after every
 * check has passed, so a rejected coupon leaves the previous one in place.
 */
import type { Club } from '../core/club';
import { throwFieldError, throwHttpError } from '../core/httpErrors';
import type { StoredOrder } from '../records';
import { getOrderItems } from './orders';
import { isCouponApplicable, recalculateOrder } from './recalculateOrder';

/** Applies a coupon to an order, in place of any previous coupon. */
export function applyCoupon(club: Club, order: StoredOrder, couponName: string): StoredOrder {
  const { coupons } = club.records;
  const today = club.clock.today();
  if (!couponName.trim()) throwFieldError('couponName', 'FIELD_MANDATORY');
  const coupon =
    coupons.all().find(({ name }) => name === couponName.trim()) ?? throwFieldError('couponName', 'ID_NOT_FOUND');
  const { startDate, endDate } = coupon;
  // The first and last day both count as valid.
  if (today < startDate || today > endDate) throwHttpError(409, 'COUPON_INVALID_TIME', { startDate, endDate });
  // One matching item is enough, and an order without items is rejected here.
  if (!getOrderItems(order).some((item) => isCouponApplicable(coupon, item)))
    throwHttpError(409, 'COUPON_NOT_APPLICABLE');
  if (order.reservations.length) throwHttpError(409, 'COUPON_AFTER_VALUE_CARD_RESERVATION');
  order.coupon = coupon.id;
  return recalculateOrder(club, order);
}
