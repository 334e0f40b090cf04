/*
 * Narrows web categories down to those relevant for a member's preferred facilities, asking each
 * category for its level to decide which ids to compare.
 */
import type { BusinessUnit } from '@/foundation/models/records';
import type { VyrWebCategory } from '@/foundation/models/VyrWebCategory';

type PreferredFacility = Pick<BusinessUnit, 'id'> & { company?: Pick<BusinessUnit['company'], 'id'> };

/** Returns the categories that are offered everywhere, by a preferred facility, or by a preferred facility's
 * company. */
export const filterWebCategoriesByPreferredFacilities = (
  categories: VyrWebCategory[],
  preferredBusinessUnits: PreferredFacility[],
) =>
  categories.filter((category) => {
    if (category.isGlobalLevel()) return true;
    // Without preferred facilities, `some` returns false and only the global categories remain.
    return preferredBusinessUnits.some(({ id, company }) =>
      category.isCompanyLevel() ? company?.id === category.getCompanyId() : id === category.getBusinessUnitId(),
    );
  });

/**
 * False while the list is null or undefined, but true for an empty list, because `every` finds no
 * exception in it.
 */
export const checkIfOnlyGlobalCategoriesAvailable = (categories: VyrWebCategory[] | null | undefined) =>
  categories?.every((category) => category.isGlobalLevel()) ?? false;
