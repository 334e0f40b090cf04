import { calculateItemDiff, groupItemsById, groupItemsByIdAndConcatBookingIds } from './orderDiff';

const one = (id: number) => ({ id, quantity: 1 });

it('counts the pieces of each product, in the order in which they stood last', () => {
  expect(groupItemsById([one(1), one(2), one(1)])).toEqual([one(2), { id: 1, quantity: 2 }]);
  const items = [
    { id: 1, quantity: 1, bookingId: 11 },
    { id: 2, quantity: 1, bookingId: 12 },
    { id: 1, quantity: 3, bookingId: 13 },
  ];
  expect(groupItemsByIdAndConcatBookingIds(items)).toEqual([
    { id: 2, quantity: 1, bookingIds: [12] },
    { id: 1, quantity: 4, bookingIds: [11, 13] },
  ]);
});

const held = (quantity: number, ...bookingIds: number[]) => ({ id: 1, quantity, bookingIds });

it.each([
  { change: 'nothing held', wanted: [one(1)], existing: [], toAdd: [one(1)] },
  { change: 'nothing wanted', wanted: [], existing: [held(2, 11, 12)], toRemove: [11, 12] },
  { change: 'as many held as wanted', wanted: [{ id: 1, quantity: 3 }], existing: [held(3, 11, 12)] },
  {
    change: 'another count of articles',
    wanted: [{ id: 1, quantity: 2 }],
    existing: [held(4, 11, 12)],
    toUpdate: [{ id: 11, quantity: 2 }],
    toRemove: [12],
  },
  {
    change: 'another count of what must be replaced',
    wanted: [one(1)],
    existing: [held(2, 11, 12)],
    isReplaced: true,
    toAdd: [one(1)],
    toRemove: [11, 12],
  },
])('finds what to do with $change', ({ wanted, existing, isReplaced, toAdd = [], toRemove = [], toUpdate = [] }) => {
  expect(calculateItemDiff(wanted, existing, isReplaced)).toEqual({ toAdd, toRemove, toUpdate });
});
