import type { Named, WebCategory } from '@/foundation/models/records';

/** Stands in a filter for no filter; no record of the club has it. */
const ALL = 0;

export const getAllOption = (name: string): Named => ({ id: ALL, name });

/** What a filter leaves to ask for: nothing, if it lets all through. */
export const getFilteredId = (filter: Named | null | undefined) => filter?.id || undefined;

export const getSubscriptionCategories = (categories: WebCategory[] | null | undefined) =>
  categories?.filter(({ productType }) => productType === 'SUBSCRIPTION') ?? [];
