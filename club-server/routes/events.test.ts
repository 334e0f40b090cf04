/*
 * Calls the event routes of a test club and compares the ids in their answers. The event list is
 * read without a token, while the member's bookings need a login and a clock that the test moves
 * forward.
 */
import { setUpTestClub } from '../testClub';

const { callApi, callControlApi, logIn } = setUpTestClub();

const idsIn = (records: { id: number }[]) => records.map(({ id }) => id);

it("lists a facility's events within a period, sorted by start", async () => {
  const list = async (facility: number, from: string, to: string, category = '') => {
    const query = `period.start=${from}&period.end=${to}${category}`;
    return idsIn((await callApi('GET', `/businessunits/${facility}/events?${query}`)).body);
  };
  // Ordered by start, 502 comes before 501 and 505 before 504, so sorting by id would fail here.
  expect(await list(1, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z')).toEqual([502, 501, 503, 505, 504]);
  expect(await list(1, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z', '&webCategory=3')).toEqual([]);
  expect(await list(4, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z')).toEqual([506]);
  // This period lies between two sessions of the event.
  expect(await list(1, '2025-03-20T00:00:00Z', '2025-03-21T00:00:00Z')).toEqual([502]);
});

it("lists a member's event booking until the last session of the event is over", async () => {
  const token = await logIn('anna');
  const bookings = async (query = '') =>
    idsIn((await callApi('GET', `/customers/1001/bookings/events${query}`, { token })).body);
  expect(await bookings('?period.start=2025-03-05T00:00:00Z&period.end=2025-03-09T00:00:00Z')).toEqual([]);
  await callControlApi('PUT', '/clock', { now: '2025-04-14T17:30:00.000Z' });
  expect(await bookings()).toEqual([9201]);
  // One hour later the last session is over, so the same request without a period no longer
  // returns booking 9201.
  await callControlApi('PUT', '/clock', { now: '2025-04-14T18:30:00.000Z' });
  expect(await bookings()).toEqual([]);
});
