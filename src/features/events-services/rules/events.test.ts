import type { ClubEvent } from '@/foundation/models/records';
import { getEventsForSectionList } from './getEventsForSectionList';
import { showSsnField } from './showSsnField';

describe('the days of events', () => {
  const at = (day: number, hour: number) => new Date(2027, 2, day, hour, 30).toISOString();
  const event = (id: number, start: string, startTime: string | undefined = start) =>
    ({ id, duration: { start }, occasions: { startTime } }) as ClubEvent;
  const idsByDay = (events: ClubEvent[]) =>
    getEventsForSectionList(events).map(({ title, data }) => [
      new Date(Number(title)).getDate(),
      data.map(({ id }) => id),
    ]);

  it('hold the events of a day by their start', () => {
    const events = [event(3, at(2, 0)), event(2, at(1, 18)), event(1, at(1, 9))];
    expect(idsByDay(events)).toEqual([
      [1, [1, 2]],
      [2, [3]],
    ]);
    expect(events[0]?.id).toBe(3);
  });

  it('end with events that have no start time', () => {
    const open = { ...event(1, at(1, 9)), occasions: {} } as ClubEvent;
    expect(idsByDay([open, event(3, at(1, 18)), event(2, at(1, 10))])).toEqual([[1, [2, 3, 1]]]);
  });
});

it.each([
  { event: 'with a minimum age', location: 'SE', age: 15, asksForAge: true, expected: true },
  { event: 'for everybody', location: 'SE', age: 0, asksForAge: true, expected: false },
  { event: 'that registers persons', location: 'SE', person: true, asksForPerson: true, expected: true },
  { event: 'whose club does not ask', location: 'SE', age: 15, person: true, expected: false },
  {
    event: 'in Denmark',
    location: 'DK',
    age: 15,
    asksForAge: true,
    person: true,
    asksForPerson: true,
    expected: false,
  },
])(
  'an event $event asks for personal numbers: $expected',
  ({ location, age, asksForAge, person, asksForPerson, expected }) => {
    expect(showSsnField({ location }, age, asksForAge, person, asksForPerson)).toBe(expected);
  },
);
