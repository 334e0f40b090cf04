import type { TranslationKey } from '@/translations/tables';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';

export type ClassFilterScreen = 'FACILITIES' | 'CLASSES' | 'INSTRUCTORS' | 'DATE_RANGE';

type Kind = { label: TranslationKey; icon: IconName; word: TranslationKey; search?: TranslationKey };

export const filterKinds: Record<ClassFilterScreen, Kind> = {
  CLASSES: {
    label: 'groupActivity:searchClass',
    icon: 'calendar',
    word: 'groupActivity:classes',
    search: 'common:searchByClassName',
  },
  FACILITIES: {
    label: 'groupActivity:chooseFacility',
    icon: 'map-pin',
    word: 'groupActivity:facilities',
    search: 'common:searchByFacilityName',
  },
  INSTRUCTORS: {
    label: 'groupActivity:selectInstructor',
    icon: 'user',
    word: 'groupActivity:instructors',
    search: 'common:searchByInstructorName',
  },
  DATE_RANGE: { label: 'groupActivity:selectDate', icon: 'calendar', word: 'groupActivity:date' },
};
