import type { BusinessUnit } from '@/foundation/models/records';
import type { VyrWebCategory } from '@/foundation/models/VyrWebCategory';

type Preferred = Pick<BusinessUnit, 'id'> & { company?: Pick<BusinessUnit['company'], 'id'> };

/** What a club offers everywhere, and what the preferred facilities or their companies offer. */
export const filterWebCategoriesByPreferredFacilities = (
  categories: VyrWebCategory[],
  preferredBusinessUnits: Preferred[],
) =>
  categories.filter((category) => {
    if (category.isGlobalLevel()) return true;
    return preferredBusinessUnits.some(({ id, company }) =>
      category.isCompanyLevel() ? company?.id === category.getCompanyId() : id === category.getBusinessUnitId(),
    );
  });

export const checkIfOnlyGlobalCategoriesAvailable = (categories: VyrWebCategory[] | null | undefined) =>
  categories?.every((category) => category.isGlobalLevel()) ?? false;
