import type { WebCategory } from '@/foundation/models/records';
import { VyrWebCategory } from '@/foundation/models/VyrWebCategory';
import {
  checkIfOnlyGlobalCategoriesAvailable,
  filterWebCategoriesByPreferredFacilities,
} from './preferredWebCategories';

const offeredBy = (businessUnit: number | null, company: number | null) =>
  new VyrWebCategory({
    businessUnit: businessUnit && { id: businessUnit, name: 'Apple Yard' },
    company: company && { id: company, name: 'Merry Otter' },
  } as WebCategory);

it.each([
  { offered: 'everywhere', category: offeredBy(null, null), preferred: [], isKept: true },
  { offered: 'at a preferred facility', category: offeredBy(1, null), preferred: [1], isKept: true },
  { offered: 'at another facility', category: offeredBy(2, null), preferred: [1], isKept: false },
  { offered: "by a preferred facility's company", category: offeredBy(null, 30), preferred: [1], isKept: true },
  { offered: 'by another company', category: offeredBy(null, 31), preferred: [1], isKept: false },
  { offered: 'by the company, whatever the facility', category: offeredBy(2, 30), preferred: [1], isKept: true },
  { offered: 'by a facility to nobody in particular', category: offeredBy(1, null), preferred: [], isKept: false },
])('what is offered $offered is kept: $isKept', ({ category, preferred, isKept }) => {
  const facilities = preferred.map((id) => ({ id, company: { id: 30 } }));
  expect(filterWebCategoriesByPreferredFacilities([category], facilities)).toHaveLength(isKept ? 1 : 0);
});

it('knows a club whose offers are the same everywhere', () => {
  expect(checkIfOnlyGlobalCategoriesAvailable([offeredBy(null, null)])).toBe(true);
  expect(checkIfOnlyGlobalCategoriesAvailable([offeredBy(null, null), offeredBy(null, 30)])).toBe(false);
});
