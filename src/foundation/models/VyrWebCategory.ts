/*
 * Wraps a web category and tells whether it belongs to a company, to a facility or to neither.
 */
import { createModelListHook, IdentifiedModel } from './RecordModel';
import type { WebCategory } from './records';

export class VyrWebCategory extends IdentifiedModel<WebCategory> {
  getBusinessUnitId = () => this.record.businessUnit?.id || 0;
  getCompanyId = () => this.record.company?.id || 0;

  isGlobalLevel = () => !this.record.businessUnit && !this.record.company;
  isCompanyLevel = () => Boolean(this.record.company);
  /**
   * The company takes precedence: a category with both a company and a business unit is at company
   * level.
   */
  isFacilityLevel = () => !this.isGlobalLevel() && !this.isCompanyLevel();
}

export const useMemoizedWebCategories = createModelListHook(VyrWebCategory);
