import { getScheduleNotice } from './getScheduleNotice';

const week = { hasClasses: true, hasClassesOnDay: true, isFiltered: false, isLoading: false, hasFailed: false };
const emptyDay = { ...week, hasClassesOnDay: false };
const emptyWeek = { ...emptyDay, hasClasses: false };

it.each([
  { when: 'there are classes', schedule: week, notice: null },
  { when: 'more are loading', schedule: { ...week, isLoading: true }, notice: null },
  { when: 'more could not be loaded', schedule: { ...week, hasFailed: true }, notice: null },
  { when: 'the day has none', schedule: emptyDay, notice: 'noClassesOnDay' },
  { when: "the day's may still come", schedule: { ...emptyDay, isLoading: true }, notice: 'loading' },
  { when: "the day's could not be loaded", schedule: { ...emptyDay, hasFailed: true }, notice: 'failed' },
  { when: 'the week has none', schedule: emptyWeek, notice: 'noResults' },
  { when: 'nothing could be loaded', schedule: { ...emptyWeek, hasFailed: true }, notice: 'failed' },
  { when: 'filters leave other days', schedule: { ...emptyDay, isFiltered: true }, notice: null },
  { when: 'filters leave none', schedule: { ...emptyWeek, isFiltered: true, isLoading: true }, notice: 'noResults' },
])('shows $notice when $when', ({ schedule, notice }) => {
  expect(getScheduleNotice(schedule)).toBe(notice);
});
