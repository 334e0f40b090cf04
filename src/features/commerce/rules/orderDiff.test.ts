/*
 * Tests the two steps that bring an order in line with a requested selection. Items are first
 * grouped by product, then the requested groups are compared with the existing ones to find what
 * to add, remove and update. Product ids are small numbers and order item ids start at 11, so a
 * mix-up of the two shows in the results.
 */
import { calculateItemDiff, groupItemsById, groupItemsByIdAndConcatBookingIds } from './orderDiff';

const createSingleItem = (id: number) => ({ id, quantity: 1 });

it('merges items of the same product, adds up their quantities, and keeps the position of the last one', () => {
  // The second item with id 1 removes the group and adds it again at the end, so 2 comes first.
  expect(groupItemsById([createSingleItem(1), createSingleItem(2), createSingleItem(1)])).toEqual([
    createSingleItem(2),
    { id: 1, quantity: 2 },
  ]);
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

const createExistingGroup = (quantity: number, ...bookingIds: number[]) => ({ id: 1, quantity, bookingIds });

// Quantities are compared per group, not per item: 3 spread over two items needs no change. To go
// from 4 to 2, item 11 takes the whole 2 and item 12 is removed.
it.each([
  { situation: 'the order is empty', requested: [createSingleItem(1)], existing: [], toAdd: [createSingleItem(1)] },
  { situation: 'nothing is requested', requested: [], existing: [createExistingGroup(2, 11, 12)], toRemove: [11, 12] },
  {
    situation: 'the quantity is right',
    requested: [{ id: 1, quantity: 3 }],
    existing: [createExistingGroup(3, 11, 12)],
  },
  {
    situation: 'the quantity must be updated',
    requested: [{ id: 1, quantity: 2 }],
    existing: [createExistingGroup(4, 11, 12)],
    toUpdate: [{ id: 11, quantity: 2 }],
    toRemove: [12],
  },
  {
    situation: 'the quantity differs and the items must be replaced',
    requested: [createSingleItem(1)],
    existing: [createExistingGroup(2, 11, 12)],
    mustReplace: true,
    toAdd: [createSingleItem(1)],
    toRemove: [11, 12],
  },
])(
  'returns which items to add, remove and update if $situation',
  ({ requested, existing, mustReplace, toAdd = [], toRemove = [], toUpdate = [] }) => {
    // Lists that a row omits are expected to be empty, and an omitted `mustReplace` falls back to
    // false.
    expect(calculateItemDiff(requested, existing, mustReplace)).toEqual({ toAdd, toRemove, toUpdate });
  },
);
