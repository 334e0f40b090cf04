import type { ClubEvent } from '@/foundation/models/records';
import { getEventsForSectionList } from './getEventsForSectionList';
import { showSsnField } from './showSsnField';

describe('the list of events', () => {
  const at = (day: number, hour: number) => new Date(2027, 2, day, hour, 30).toISOString();
  const event = (id: number, start: string, startTime: string | undefined = start) =>
    ({ id, duration: { start }, occasions: { startTime } }) as ClubEvent;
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
    expect(events[0]?.id).toBe(3);
  });

  it('shows events without a start time at the end of their day', () => {
    const eventWithoutStartTime = { ...event(1, at(1, 9)), occasions: {} } as ClubEvent;
    expect(idsByDay([eventWithoutStartTime, event(3, at(1, 18)), event(2, at(1, 10))])).toEqual([[1, [2, 3, 1]]]);
  });
});

it.each([
  {
    outcome: 'requires',
    event: 'with a minimum age',
    location: 'SE',
    minimumAge: 15,
    requireSsnForAge: true,
    expected: true,
  },
  {
    outcome: 'does not require',
    event: 'without a minimum age',
    location: 'SE',
    minimumAge: 0,
    requireSsnForAge: true,
    expected: false,
  },
  {
    outcome: 'requires',
    event: 'that registers participants as persons',
    location: 'SE',
    registerAsPerson: true,
    requireSsnForPerson: true,
    expected: true,
  },
  {
    outcome: 'does not require',
    event: 'of a club whose settings require no personal numbers',
    location: 'SE',
    minimumAge: 15,
    registerAsPerson: true,
    expected: false,
  },
  {
    outcome: 'does not require',
    event: 'in Denmark',
    location: 'DK',
    minimumAge: 15,
    requireSsnForAge: true,
    registerAsPerson: true,
    requireSsnForPerson: true,
    expected: false,
  },
])(
  'an event $event $outcome personal numbers',
  ({ location, minimumAge, requireSsnForAge, registerAsPerson, requireSsnForPerson, expected }) => {
    expect(showSsnField({ location }, minimumAge, requireSsnForAge, registerAsPerson, requireSsnForPerson)).toBe(
      expected,
    );
  },
);
