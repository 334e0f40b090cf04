import { openTestClub, testTime } from './testClub';

const { request, ask, control, logIn } = openTestClub();

describe('the door', () => {
  it.each([
    { host: 'foreign.test', pictures: undefined },
    { host: 'annas-mac.local.foreign.test', pictures: undefined },
    { host: 'Annas-Mac.local:8090', pictures: 'http://Annas-Mac.local:8090' },
  ])('tells who calls it $host to find pictures at $pictures', async ({ host, pictures }) => {
    const { status, body } = await ask('GET', '/apps/20', { headers: { host } });
    expect(status).toBe(pictures ? 200 : 403);
    expect(body.assets?.[0].contentUrl.split('/images')[0]).toBe(pictures);
  });

  it.each([
    { origin: 'http://localhost:8081', path: '/vyronline/api/ver3/nowhere', allowed: 'http://localhost:8081' },
    { origin: 'http://foreign.test', path: '/vyronline/api/ver3/apps/20', allowed: undefined },
    { origin: 'http://localhost:8081', path: '/club-control/clock', allowed: undefined },
  ])('allows $origin to read $path: $allowed', async ({ origin, path, allowed }) => {
    const { headers } = await request('GET', path, { headers: { origin } });
    expect(headers['access-control-allow-origin']).toBe(allowed);
  });

  it.each([
    { asked: 'an unknown address', path: '/nowhere', status: 404, body: { errorCode: 'ID_NOT_FOUND' } },
    { asked: 'an unknown id', path: '/webcategories/999', status: 404, body: { errorCode: 'ID_NOT_FOUND' } },
    { asked: "a member's data without a token", path: '/customers/1001', status: 401, body: {} },
    { asked: 'data in a name without a token', path: '/webcategories?customer=1001', status: 401, body: {} },
  ])('answers $asked with $status', async ({ path, status, body }) => {
    expect(await ask('GET', path)).toMatchObject({ status, body });
  });

  it("keeps one member's data from another", async () => {
    const token = await logIn('bo');
    expect(await ask('GET', '/customers/1001', { token })).toMatchObject({ status: 403, body: {} });
    expect((await ask('GET', '/webcategories?customer=1001', { token })).status).toBe(403);
  });

  it('never answers private fields, and addresses pictures where they can be had', async () => {
    const { body: profile } = await ask('GET', '/customers/1001', { token: await logIn('anna') });
    expect(profile).toMatchObject({ id: 1001, firstName: 'Anna' });
    expect(Object.keys(profile)).not.toEqual(expect.arrayContaining(['password']));
    const { body: app } = await ask('GET', '/apps/20');
    const picture = await request('GET', app.assets[0].contentUrl);
    expect(picture.headers['content-type']).toBe('image/png');
  });
});

it('draws the pictures of all records but those that go without', async () => {
  const collections = await Promise.all(
    ['app', 'webCategories', 'products', 'resources'].map((name) => control('GET', `/records/${name}`)),
  );
  type Pictured = { name: string; type?: string; assets: { contentUrl: string }[] };
  const records = collections.flatMap(({ body }): Pictured[] => body).filter(({ type }) => type !== 'HEADER');
  const bare = records.filter(({ assets }) => assets.length === 0).map(({ name }) => name);
  expect(bare).toEqual(['Otter Radio', 'Treasure Map', 'pip Pebble']);
  const { body: members } = await control('GET', '/records/members');
  const portraits = members.flatMap(({ id, profileImage }: { id: number; profileImage: { id: number } | null }) =>
    profileImage ? `/vyronline/api/ver3/customers/${id}/profileimages/${profileImage.id}` : [],
  );
  expect(portraits).toHaveLength(2);
  const addresses = new Set([
    ...portraits,
    ...records.flatMap(({ assets }) => assets.map(({ contentUrl }) => contentUrl)),
  ]);
  for (const address of addresses) {
    expect((await request('GET', address)).headers['content-type']).toMatch(/^image\/(png|svg\+xml)$/);
  }
});

describe('control', () => {
  it('changes one record and none that shares its parts', async () => {
    const set = { 'duration.start': '2025-03-06T05:00:00.000Z', 'slots.leftToBook': 0 };
    await control('PATCH', '/records/classes/10103', { set, remove: ['price'] });
    const { body: changed } = await control('GET', '/records/classes/10103');
    const { body: neighbour } = await control('GET', '/records/classes/20103');
    expect(changed).toMatchObject({ duration: { start: set['duration.start'] }, slots: { leftToBook: 0, total: 12 } });
    expect(changed.price).toBeUndefined();
    expect(neighbour).toMatchObject({ duration: { start: '2025-03-06T11:00:00.000Z' }, slots: { leftToBook: 8 } });
  });

  it('stops, sets and advances the clock, and lets midnight happen', async () => {
    const signed = { statuses: [{ code: 'PENDING_ADD' }], customerHasSignedContract: true };
    await control('PATCH', '/records/consents/3', { set: signed });
    await control('PUT', '/clock', { now: testTime, frozen: true });
    const { body } = await control('PUT', '/clock', { advance: 15 * 3600 });
    expect(body).toEqual({ now: '2025-03-06T00:00:00.000Z', frozen: true });
    const { body: consent } = await control('GET', '/records/consents/3');
    expect(consent.statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);
  });

  it('lets rules take turns and logs what came of each request', async () => {
    await control('POST', '/rules', {
      method: 'GET',
      path: '/messages/*',
      answer: { status: 503, body: '<h1>Tea</h1>' },
    });
    await control('POST', '/rules', { method: 'GET', path: '/messages/*', skip: 1, drop: true });
    expect(await ask('GET', '/messages/appInfo')).toMatchObject({ status: 503, body: '<h1>Tea</h1>' });
    await expect(ask('GET', '/messages/appInfo')).rejects.toThrow();
    expect((await ask('GET', '/messages/appInfo')).status).toBe(200);
    const { body: log } = await control('GET', '/requests?path=/messages/*');
    expect(log).toMatchObject([
      { status: 503, rule: 1 },
      { status: 0, rule: 2 },
      { status: 200, rule: null },
    ]);
  });

  it('sends a held answer as soon as its rule ends', async () => {
    await control('POST', '/rules', { method: 'GET', path: '/companies', delay: 60_000 });
    const held = ask('GET', '/companies');
    const isLogged = async () => (await control('GET', '/requests?path=/companies')).body.length > 0;
    while (!(await isLogged()));
    await control('DELETE', '/rules');
    expect((await held).status).toBe(200);
  });
});
