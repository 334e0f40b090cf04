import type { Named, WebCategory } from '@/foundation/models/records';

/** Id of the option that shows everything. No record on the server has this id. */
const ALL_ID = 0;

export const getAllOption = (name: string): Named => ({ id: ALL_ID, name });

/** Returns the id to filter by, or undefined if everything is shown. */
export const getFilteredId = (filter: Named | null | undefined) => filter?.id || undefined;

export const getSubscriptionCategories = (categories: WebCategory[] | null | undefined) =>
  categories?.filter(({ productType }) => productType === 'SUBSCRIPTION') ?? [];
