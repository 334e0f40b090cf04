/*
 * Checks which notice the schedule gets, and when it gets none. The cases build on three base
 * schedules and override single flags, so that each case names only what sets it apart.
 */
import { getScheduleNotice } from './getScheduleNotice';

const week = { hasClasses: true, hasClassesOnDay: true, isFiltered: false, isLoading: false, hasFailed: false };
const emptyDay = { ...week, hasClassesOnDay: false };
/**
 * Builds on `emptyDay`, because a week without classes can't have any on the selected day either.
 */
const emptyWeek = { ...emptyDay, hasClasses: false };

// The last case fixes the order of the checks: filters that match nothing give 'noResults' even
// during loading, while an unfiltered empty day gives 'loading'.
it.each([
  { situation: 'there are classes', schedule: week, notice: null },
  { situation: 'more classes are loading', schedule: { ...week, isLoading: true }, notice: null },
  { situation: 'more classes failed to load', schedule: { ...week, hasFailed: true }, notice: null },
  { situation: 'the selected day has no classes', schedule: emptyDay, notice: 'noClassesOnDay' },
  { situation: 'the selected day may still be loading', schedule: { ...emptyDay, isLoading: true }, notice: 'loading' },
  { situation: 'the selected day failed to load', schedule: { ...emptyDay, hasFailed: true }, notice: 'failed' },
  { situation: 'the week has no classes', schedule: emptyWeek, notice: 'noResults' },
  { situation: 'the whole week failed to load', schedule: { ...emptyWeek, hasFailed: true }, notice: 'failed' },
  { situation: 'the filters match only other days', schedule: { ...emptyDay, isFiltered: true }, notice: null },
  {
    situation: 'the filters match nothing',
    schedule: { ...emptyWeek, isFiltered: true, isLoading: true },
    notice: 'noResults',
  },
])('returns the notice $notice when $situation', ({ schedule, notice }) => {
  expect(getScheduleNotice(schedule)).toBe(notice);
});
