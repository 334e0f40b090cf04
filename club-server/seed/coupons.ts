import type { Coupon } from '../records';
import type { Calendar } from './calendar';

export const coupons = ({ month }: Calendar): Coupon[] => {
  const valid = { percent: 10, startDate: month(-1), endDate: month(12) };
  return [
    { id: 1, name: 'OTTER10', ...valid },
    { id: 2, name: 'SOON', ...valid, startDate: `${month(1).slice(0, 8)}01` },
    { id: 3, name: 'YOGA', ...valid, products: [203] },
  ];
};
