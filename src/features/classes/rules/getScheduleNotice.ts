type Schedule = {
  hasClasses: boolean;
  /** Of the day that the member has picked, else of the week's first one. */
  hasClassesOnDay: boolean;
  isFiltered: boolean;
  /** Some of the week is still to come. */
  isLoading: boolean;
  hasFailed: boolean;
};

export type ScheduleNotice = 'loading' | 'failed' | 'noResults' | 'noClassesOnDay';

/** What stands in the list's place; null while the list itself shows. */
export const getScheduleNotice = ({
  hasClasses,
  hasClassesOnDay,
  isFiltered,
  isLoading,
  hasFailed,
}: Schedule): ScheduleNotice | null => {
  if (hasClasses && (isFiltered || hasClassesOnDay)) return null;
  if (isFiltered) return 'noResults';
  if (isLoading) return 'loading';
  if (hasFailed) return 'failed';
  return hasClasses ? 'noClassesOnDay' : 'noResults';
};
