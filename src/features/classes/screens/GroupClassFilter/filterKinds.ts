/*
 * Maps each filter to the translation keys and the icon that its editor shows, so that the editors
 * need no texts of their own.
 */
import type { TranslationKey } from '@/translations/tables';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';

export type ClassFilterScreen = 'FACILITIES' | 'CLASSES' | 'INSTRUCTORS' | 'DATE_RANGE';

type FilterKind = {
  labelKey: TranslationKey;
  icon: IconName;
  nameKey: TranslationKey;
  /**
   * Only filters with a search bar need one. The date filter has none.
   */
  placeholderKey?: TranslationKey;
};

/**
 * The `Record` type requires an entry for each `ClassFilterScreen`, so a new filter doesn't
 * compile until it is described here.
 */
export const filterKinds: Record<ClassFilterScreen, FilterKind> = {
  CLASSES: {
    labelKey: 'groupActivity:searchClass',
    icon: 'calendar',
    nameKey: 'groupActivity:classes',
    placeholderKey: 'common:searchByClassName',
  },
  FACILITIES: {
    labelKey: 'groupActivity:chooseFacility',
    icon: 'map-pin',
    nameKey: 'groupActivity:facilities',
    placeholderKey: 'common:searchByFacilityName',
  },
  INSTRUCTORS: {
    labelKey: 'groupActivity:selectInstructor',
    icon: 'user',
    nameKey: 'groupActivity:instructors',
    placeholderKey: 'common:searchByInstructorName',
  },
  DATE_RANGE: { labelKey: 'groupActivity:selectDate', icon: 'calendar', nameKey: 'groupActivity:date' },
};
