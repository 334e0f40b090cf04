import type { Id, Money, Order } from '../models/records';
import type { ApiResponse } from './ApiError';
import { extractRecord } from './BaseApiService';

const emptyLists = {
  articleItems: [],
  entryItems: [],
  valueCardItems: [],
  serviceItems: [],
  groupActivityItems: [],
  eventItems: [],
  subscriptionItems: [],
};
const itemLists = Object.keys(emptyLists) as (keyof typeof emptyLists)[];

/** The club may leave out what is empty: a list without items, an amount of nothing. */
export const fillOrder = (answer: Partial<Order> & Id): Order => {
  const prices = itemLists.flatMap((name) => answer[name]?.map(({ price }: { price?: Money }) => price) ?? []);
  const nothing = { amount: 0, currency: prices.find(Boolean)?.currency ?? '' };
  return {
    number: answer.id,
    created: '',
    businessUnit: { id: 0, name: '' },
    preliminary: false,
    leftToPay: nothing,
    couponDiscount: nothing,
    ...emptyLists,
    ...answer,
  };
};

export const extractOrder = async (request: Promise<ApiResponse<Order>>) => fillOrder(await extractRecord(request));
