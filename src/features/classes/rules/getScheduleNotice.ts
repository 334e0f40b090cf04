type Schedule = {
  hasClasses: boolean;
  /** Whether there are classes on the selected day. If no day is selected, the first day of the week counts. */
  hasClassesOnDay: boolean;
  isFiltered: boolean;
  /** True while part of the week is still loading. */
  isLoading: boolean;
  hasFailed: boolean;
};

export type ScheduleNotice = 'loading' | 'failed' | 'noResults' | 'noClassesOnDay';

/** Returns the message to show instead of the classes, or null if the classes can be shown. */
export const getScheduleNotice = ({
  hasClasses,
  hasClassesOnDay,
  isFiltered,
  isLoading,
  hasFailed,
}: Schedule): ScheduleNotice | null => {
  // With filters, no day is selected, so classes on any day are enough.
  if (hasClasses && (isFiltered || hasClassesOnDay)) return null;
  if (isFiltered) return 'noResults';
  if (isLoading) return 'loading';
  if (hasFailed) return 'failed';
  return hasClasses ? 'noClassesOnDay' : 'noResults';
};
