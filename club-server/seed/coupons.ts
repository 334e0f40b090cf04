/*
 * Creates three coupons of 10 percent: one valid now, one from the first day of next month, and
 * one for product 203 only.
 */
import type { Coupon } from '../records';
import type { Calendar } from './calendar';

export const createCoupons = ({ inMonths }: Calendar): Coupon[] => {
  const valid = { percent: 10, startDate: inMonths(-1), endDate: inMonths(12) };
  return [
    { id: 1, name: 'OTTER10', ...valid },
    { id: 2, name: 'SOON', ...valid, startDate: `${inMonths(1).slice(0, 8)}01` },
    { id: 3, name: 'YOGA', ...valid, products: [203] },
  ];
};
