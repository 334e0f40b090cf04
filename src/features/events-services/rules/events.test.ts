/*
 * Checks how events are grouped and sorted for a sectioned list, and when participants must enter
 * a personal number. The list tests build small events, pass them through
 * `getEventsForSectionList` and reduce the sections to day numbers and ids. The table of cases
 * then calls `showSsnField` directly.
 */
import type { ClubEvent } from '@/foundation/models/records';
import { getEventsForSectionList } from './getEventsForSectionList';
import { showSsnField } from './showSsnField';

describe('the list of events', () => {
  // Month 2 is March, because Date counts months from 0. The parts are local time, as is `getDate`
  // in `idsByDay`, so day numbers match in any time zone.
  const at = (day: number, hour: number) => new Date(2027, 2, day, hour, 30).toISOString();
  // Passing undefined as `startTime` would bring back the default, so an event without a start
  // time has to replace `occasions` instead.
  const event = (id: number, start: string, startTime: string | undefined = start) =>
    ({ id, duration: { start }, occasions: { startTime } }) as ClubEvent;
  // `title` is a timestamp in text form. Without Number, Date would try to read it as a written
  // date.
  const idsByDay = (events: ClubEvent[]) =>
    getEventsForSectionList(events).map(({ title, data }) => [
      new Date(Number(title)).getDate(),
      data.map(({ id }) => id),
    ]);

  it('groups events by day, and sorts the events of a day by start time', () => {
    const events = [event(3, at(2, 0)), event(2, at(1, 18)), event(1, at(1, 9))];
    expect(idsByDay(events)).toEqual([
      [1, [1, 2]],
      [2, [3]],
    ]);
    // The input must keep its order. Sorting it in place would put event 1 first.
    expect(events[0]?.id).toBe(3);
  });

  it('shows events without a start time at the end of their day', () => {
    // `duration.start` remains, so the event still belongs to day 1. Only its sorting value
    // becomes infinity.
    const eventWithoutStartTime = { ...event(1, at(1, 9)), occasions: {} } as ClubEvent;
    expect(idsByDay([eventWithoutStartTime, event(3, at(1, 18)), event(2, at(1, 10))])).toEqual([[1, [2, 3, 1]]]);
  });
});

// Settings that a case leaves out arrive as undefined and count as off. The Danish case turns on
// both pairs of settings, so only the country can make its result false.
it.each([
  {
    requiredOrNot: 'required',
    withCondition: 'with a minimum age',
    location: 'SE',
    minimumAge: 15,
    requireSsnForAge: true,
    expected: true,
  },
  {
    requiredOrNot: 'not required',
    withCondition: 'without a minimum age',
    location: 'SE',
    minimumAge: 0,
    requireSsnForAge: true,
    expected: false,
  },
  {
    requiredOrNot: 'required',
    withCondition: 'that registers participants as persons',
    location: 'SE',
    registerAsPerson: true,
    requireSsnForPerson: true,
    expected: true,
  },
  {
    requiredOrNot: 'not required',
    withCondition: 'at a club that never requires them',
    location: 'SE',
    minimumAge: 15,
    registerAsPerson: true,
    expected: false,
  },
  {
    requiredOrNot: 'not required',
    withCondition: 'in Denmark',
    location: 'DK',
    minimumAge: 15,
    requireSsnForAge: true,
    registerAsPerson: true,
    requireSsnForPerson: true,
    expected: false,
  },
])(
  'personal numbers are $requiredOrNot for an event $withCondition',
  ({ location, minimumAge, requireSsnForAge, registerAsPerson, requireSsnForPerson, expected }) => {
    expect(showSsnField({ location }, minimumAge, requireSsnForAge, registerAsPerson, requireSsnForPerson)).toBe(
      expected,
    );
  },
);
