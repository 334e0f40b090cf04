/*
 * Tests how members log in, get locked out, reset a password and renew their tokens. The steps
 * within a test build on each other: wrong attempts add up, the clock moves past an expiry, and a
 * refresh token is used up by its first renewal.
 */
import { setUpTestClub } from '../testClub';

const { request, callApi, callControlApi, logIn } = setUpTestClub();

const tryPassword = (password: string, username = 'anna@otter.test') =>
  callApi('POST', '/auth/login', { body: { username, password } });

// Whatever identifier is typed in, the answer's `username` is the member id 1001.
it.each([
  { identifier: 'an email address in capital letters', username: 'ANNA@otter.test' },
  { identifier: 'a customer number', username: '50001' },
])('lets a member log in with $identifier', async ({ username }) => {
  expect(await tryPassword('Sunny-Day-7', username)).toMatchObject({ status: 200, body: { username: '1001' } });
});

it('locks an account after five wrong passwords until the password is reset', async () => {
  // The first four failures report the running count. The fifth answers with the lock instead, and
  // from then on even the right password is refused.
  for (const wrongLoginAttempts of [1, 2, 3, 4]) {
    const errorCode = 'USER_CREDENTIALS_ARE_INVALID';
    expect(await tryPassword('wrong')).toMatchObject({ status: 401, body: { errorCode, wrongLoginAttempts } });
  }
  const locked = { status: 401, body: { errorCode: 'USER_ACCOUNT_IS_LOCKED' } };
  expect(await tryPassword('wrong')).toMatchObject(locked);
  expect(await tryPassword('Sunny-Day-7')).toMatchObject(locked);
  await callApi('POST', '/auth/resetpassword', { body: { email: 'anna@otter.test', appId: 20 } });
  expect((await tryPassword('Sunny-Day-7')).status).toBe(200);
});

it('rejects an expired password, and access tokens that were issued before it expired', async () => {
  const token = await logIn('eva');
  // The number is three days in seconds. The token was issued before this step, so its later
  // refusal comes from the password's expiry.
  await callControlApi('PUT', '/clock', { advance: 3 * 24 * 3600 });
  expect(await tryPassword('Sunny-Day-7', 'eva@otter.test')).toMatchObject({
    status: 401,
    body: { errorCode: 'USER_CREDENTIALS_HAVE_EXPIRED' },
  });
  expect(await callApi('GET', '/customers/1006', { token })).toMatchObject({
    status: 401,
    body: { errorCode: 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID' },
  });
});

it('accepts a refresh token only once, and keeps the previous access token valid', async () => {
  const { body: tokens } = await tryPassword('Sunny-Day-7');
  const renewal = `/vyronline/oauth/access_token?grant_type=refresh_token&refresh_token=${tokens.refresh_token}`;
  const { body: renewed } = await request('POST', renewal);
  expect(await request('POST', renewal)).toMatchObject({ status: 400, body: {} });
  // Renewing adds a second access token without ending the first, so both must still open the
  // profile.
  for (const token of [tokens.access_token, renewed.access_token]) {
    expect((await callApi('GET', '/customers/1001', { token })).status).toBe(200);
  }
});
