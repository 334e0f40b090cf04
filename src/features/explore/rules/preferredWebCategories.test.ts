/*
 * Checks which categories remain for a member's preferred facilities, and when a list counts as
 * purely global. Each case of the table filters a single category, so the length of the result, 1
 * or 0, tells whether it was kept. The categories are real `VyrWebCategory` objects, so their
 * level and ids come from the model's own methods.
 */
import type { WebCategory } from '@/foundation/models/records';
import { VyrWebCategory } from '@/foundation/models/VyrWebCategory';
import {
  checkIfOnlyGlobalCategoriesAvailable,
  filterWebCategoriesByPreferredFacilities,
} from './preferredWebCategories';

/**
 * A null id stays null instead of becoming an object, and null for both means that the whole club
 * offers the category. The cast is needed because only these two fields are filled in.
 */
const createCategory = (businessUnit: number | null, company: number | null) =>
  new VyrWebCategory({
    businessUnit: businessUnit && { id: businessUnit, name: 'Apple Yard' },
    company: company && { id: company, name: 'Merry Otter' },
  } as WebCategory);

it.each([
  {
    keptOrRemoved: 'kept',
    source: 'the whole club',
    category: createCategory(null, null),
    preferredIds: [],
    isKept: true,
  },
  {
    keptOrRemoved: 'kept',
    source: 'a preferred facility',
    category: createCategory(1, null),
    preferredIds: [1],
    isKept: true,
  },
  {
    keptOrRemoved: 'removed',
    source: 'another facility',
    category: createCategory(2, null),
    preferredIds: [1],
    isKept: false,
  },
  {
    keptOrRemoved: 'kept',
    source: "a preferred facility's company",
    category: createCategory(null, 30),
    preferredIds: [1],
    isKept: true,
  },
  {
    keptOrRemoved: 'removed',
    source: 'another company',
    category: createCategory(null, 31),
    preferredIds: [1],
    isKept: false,
  },
  {
    keptOrRemoved: 'kept',
    source: "another facility and a preferred facility's company",
    category: createCategory(2, 30),
    preferredIds: [1],
    isKept: true,
  },
  {
    keptOrRemoved: 'removed',
    source: 'a facility to a member without preferred facilities',
    category: createCategory(1, null),
    preferredIds: [],
    isKept: false,
  },
])('a category offered by $source is $keptOrRemoved', ({ category, preferredIds, isKept }) => {
  // Each preferred facility belongs to company 30, which makes 31 a foreign company. Without
  // preferred ids there is no facility, and so no company to match either.
  const facilities = preferredIds.map((id) => ({ id, company: { id: 30 } }));
  expect(filterWebCategoriesByPreferredFacilities([category], facilities)).toHaveLength(isKept ? 1 : 0);
});

it('returns whether all categories are offered by the whole club', () => {
  expect(checkIfOnlyGlobalCategoriesAvailable([createCategory(null, null)])).toBe(true);
  // One category of a company is enough to make the answer false.
  expect(checkIfOnlyGlobalCategoriesAvailable([createCategory(null, null), createCategory(null, 30)])).toBe(false);
});
