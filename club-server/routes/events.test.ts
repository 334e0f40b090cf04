import { openTestClub } from '../testClub';

const { ask, control, logIn } = openTestClub();

const idsIn = (records: { id: number }[]) => records.map(({ id }) => id);

it('lists the events of a facility that take place within a period, by their start', async () => {
  const list = async (facility: number, from: string, to: string, category = '') => {
    const query = `period.start=${from}&period.end=${to}${category}`;
    return idsIn((await ask('GET', `/businessunits/${facility}/events?${query}`)).body);
  };
  expect(await list(1, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z')).toEqual([502, 501, 503, 505, 504]);
  expect(await list(1, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z', '&webCategory=3')).toEqual([]);
  expect(await list(4, '2025-03-05T09:00:00Z', '2028-03-05T09:00:00Z')).toEqual([506]);
  expect(await list(1, '2025-03-20T00:00:00Z', '2025-03-21T00:00:00Z')).toEqual([502]); // between two evenings of it
});

it("keeps a member's event until its last occasion", async () => {
  const token = await logIn('anna');
  const bookings = async (query = '') =>
    idsIn((await ask('GET', `/customers/1001/bookings/events${query}`, { token })).body);
  expect(await bookings('?period.start=2025-03-05T00:00:00Z&period.end=2025-03-09T00:00:00Z')).toEqual([]);
  await control('PUT', '/clock', { now: '2025-04-14T17:30:00.000Z' });
  expect(await bookings()).toEqual([9201]);
  await control('PUT', '/clock', { now: '2025-04-14T18:30:00.000Z' });
  expect(await bookings()).toEqual([]);
});
