/*
 * Tests the club server through real requests: which hosts, origins and members it answers,
 * whether its pictures load, and how the control API changes records, the clock and the responses.
 * Requests to the member API go through `callApi`, those that prepare or inspect the server
 * through `callControlApi`, and `request` takes a full path or URL where headers matter. The
 * expected values depend on the seed data, such as member 1001 being Anna.
 */
import { setUpTestClub, testTime } from './testClub';

const { request, callApi, callControlApi, logIn } = setUpTestClub();

describe('the server', () => {
  // An undefined `pictureOrigin` stands for a rejected host. The second name starts like a local
  // one but ends in a foreign domain, so comparing only the beginning would wrongly accept it. The
  // third checks that upper case and the port survive in the URLs.
  it.each([
    { response: 'an error', host: 'foreign.test', pictureOrigin: undefined },
    { response: 'an error', host: 'annas-mac.local.foreign.test', pictureOrigin: undefined },
    {
      response: 'picture URLs on the same host',
      host: 'Annas-Mac.local:8090',
      pictureOrigin: 'http://Annas-Mac.local:8090',
    },
  ])('returns $response for a request to the host name $host', async ({ host, pictureOrigin }) => {
    const { status, body } = await callApi('GET', '/apps/20', { headers: { host } });
    expect(status).toBe(pictureOrigin ? 200 : 403);
    // For a rejected request there are no assets, so the whole chain gives undefined, which equals
    // the expected origin.
    expect(body.assets?.[0].contentUrl.split('/images')[0]).toBe(pictureOrigin);
  });

  // Without this header the browser would hide the error from the app, which could then not tell
  // it from a lost connection.
  it('lets pages from localhost read API responses, even errors', async () => {
    const origin = 'http://localhost:8081';
    const { headers } = await request('GET', '/vyronline/api/ver3/nowhere', { headers: { origin } });
    expect(headers['access-control-allow-origin']).toBe(origin);
  });

  // Each case breaks one condition: a foreign origin on an open path, and a permitted origin on
  // the control API.
  it.each([
    { origin: 'http://foreign.test', path: '/vyronline/api/ver3/apps/20' },
    { origin: 'http://localhost:8081', path: '/club-control/clock' },
  ])('does not let pages from $origin read $path', async ({ origin, path }) => {
    const { headers } = await request('GET', path, { headers: { origin } });
    expect(headers['access-control-allow-origin']).toBeUndefined();
  });

  // The empty body in an expectation matches whatever properties the response has, so those cases
  // check little more than the status.
  it.each([
    { requested: 'an unknown path', path: '/nowhere', status: 404, body: { errorCode: 'ID_NOT_FOUND' } },
    { requested: 'an unknown id', path: '/webcategories/999', status: 404, body: { errorCode: 'ID_NOT_FOUND' } },
    { requested: "a member's data without a token", path: '/customers/1001', status: 401, body: {} },
    {
      requested: "a query with a member's id, but without a token",
      path: '/webcategories?customer=1001',
      status: 401,
      body: {},
    },
  ])('returns status $status for $requested', async ({ path, status, body }) => {
    expect(await callApi('GET', path)).toMatchObject({ status, body });
  });

  // Bo has a valid token, so the status is 403 and not 401. The id counts in the path as well as
  // in the query.
  it("rejects a member's request for another member's data", async () => {
    const token = await logIn('bo');
    expect(await callApi('GET', '/customers/1001', { token })).toMatchObject({ status: 403, body: {} });
    expect((await callApi('GET', '/webcategories?customer=1001', { token })).status).toBe(403);
  });

  it("leaves the password out of a member's profile", async () => {
    const { body: profile } = await callApi('GET', '/customers/1001', { token: await logIn('anna') });
    expect(profile).toMatchObject({ id: 1001, firstName: 'Anna' });
    // Needs its own check, because `toMatchObject` ignores additional properties.
    expect(profile).not.toHaveProperty('password');
  });

  it('returns picture URLs that can be loaded', async () => {
    const { body: app } = await callApi('GET', '/apps/20');
    const picture = await request('GET', app.assets[0].contentUrl);
    expect(picture.headers['content-type']).toBe('image/png');
  });
});

it('serves the pictures of every record, except for three that have none', async () => {
  const collections = await Promise.all(
    ['app', 'webCategories', 'products', 'resources'].map((name) => callControlApi('GET', `/records/${name}`)),
  );
  type RecordWithPictures = { name: string; type?: string; assets: { contentUrl: string }[] };
  // Headers are left out, since they need no pictures.
  const records = collections.flatMap(({ body }): RecordWithPictures[] => body).filter(({ type }) => type !== 'HEADER');
  const namesWithoutPictures = records.filter(({ assets }) => assets.length === 0).map(({ name }) => name);
  // The order follows the collections above. Any new record without a drawing for its name makes
  // this fail.
  expect(namesWithoutPictures).toEqual(['Otter Radio', 'Treasure Map', 'pip Pebble']);
  const { body: members } = await callControlApi('GET', '/records/members');
  const portraits = members.flatMap(({ id, profileImage }: { id: number; profileImage: { id: number } | null }) =>
    profileImage ? `/vyronline/api/ver3/customers/${id}/profileimages/${profileImage.id}` : [],
  );
  // Only Anna and Bo have a profile image. The check also makes sure that the loop below really
  // tests portraits.
  expect(portraits).toHaveLength(2);
  // The set avoids loading a picture twice when records share it.
  const pictureUrls = new Set([
    ...portraits,
    ...records.flatMap(({ assets }) => assets.map(({ contentUrl }) => contentUrl)),
  ]);
  for (const url of pictureUrls) {
    expect((await request('GET', url)).headers['content-type']).toMatch(/^image\/(png|svg\+xml)$/);
  }
});

describe('the control API', () => {
  // The keys in `set` are paths into the record. The total of 12 must survive next to the changed
  // `leftToBook`, and the neighbour must keep its own start and its 8 places.
  it('changes a record without changing others that share nested objects with it', async () => {
    const set = { 'duration.start': '2025-03-06T05:00:00.000Z', 'slots.leftToBook': 0 };
    await callControlApi('PATCH', '/records/classes/10103', { set, remove: ['price'] });
    const { body: changed } = await callControlApi('GET', '/records/classes/10103');
    const { body: neighbour } = await callControlApi('GET', '/records/classes/20103');
    expect(changed).toMatchObject({ duration: { start: set['duration.start'] }, slots: { leftToBook: 0, total: 12 } });
    expect(changed.price).toBeUndefined();
    expect(neighbour).toMatchObject({ duration: { start: '2025-03-06T11:00:00.000Z' }, slots: { leftToBook: 8 } });
  });

  it('registers signed consents when a test moves the clock past midnight', async () => {
    const signed = { statuses: [{ code: 'PENDING_ADD' }], customerHasSignedContract: true };
    await callControlApi('PATCH', '/records/consents/3', { set: signed });
    // The clock is frozen so that no time passes between the requests and the exact comparison
    // holds. Advancing by 15 * 3600 = 54000 seconds ends at midnight UTC, so `testTime` is 09:00
    // UTC on the day before. The consent has to be signed before this, because moving the clock is
    // what registers it.
    await callControlApi('PUT', '/clock', { now: testTime, frozen: true });
    const { body } = await callControlApi('PUT', '/clock', { advance: 15 * 3600 });
    expect(body).toEqual({ now: '2025-03-06T00:00:00.000Z', frozen: true });
    const { body: consent } = await callControlApi('GET', '/records/consents/3');
    expect(consent.statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);
  });

  it('applies fault rules one after another, and logs the outcome of each request', async () => {
    await callControlApi('POST', '/rules', {
      method: 'GET',
      path: '/messages/*',
      answer: { status: 503, body: '<h1>Tea</h1>' },
    });
    // `skip: 1` lets the first matching request pass, so the first rule answers it and this one
    // drops the second. The third request finds no rule left and gets the normal response.
    await callControlApi('POST', '/rules', { method: 'GET', path: '/messages/*', skip: 1, drop: true });
    expect(await callApi('GET', '/messages/appInfo')).toMatchObject({ status: 503, body: '<h1>Tea</h1>' });
    await expect(callApi('GET', '/messages/appInfo')).rejects.toThrow();
    expect((await callApi('GET', '/messages/appInfo')).status).toBe(200);
    const { body: log } = await callControlApi('GET', '/requests?path=/messages/*');
    // The array must match in length, too. A dropped request is logged with status 0.
    expect(log).toMatchObject([
      { status: 503, rule: 1 },
      { status: 0, rule: 2 },
      { status: 200, rule: null },
    ]);
  });

  it('sends a delayed response as soon as the rule for the delay is deleted', async () => {
    await callControlApi('POST', '/rules', { method: 'GET', path: '/companies', delay: 60_000 });
    const delayedResponse = callApi('GET', '/companies');
    const isLogged = async () => (await callControlApi('GET', '/requests?path=/companies')).body.length > 0;
    // Waits until the server has received the request. Otherwise the rule could be deleted first,
    // and the response would never have been delayed.
    while (!(await isLogged()));
    await callControlApi('DELETE', '/rules');
    expect((await delayedResponse).status).toBe(200);
  });
});
