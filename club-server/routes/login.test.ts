import { openTestClub } from '../testClub';

const { request, ask, control, logIn } = openTestClub();

const tryPassword = (password: string, username = 'anna@otter.test') =>
  ask('POST', '/auth/login', { body: { username, password } });

it.each(['ANNA@otter.test', '50001'])('lets Anna in as %s', async (username) => {
  expect(await tryPassword('Sunny-Day-7', username)).toMatchObject({ status: 200, body: { username: '1001' } });
});

it('counts wrong passwords, locks the account, and opens it with a new password', async () => {
  for (const wrongLoginAttempts of [1, 2, 3, 4]) {
    const errorCode = 'USER_CREDENTIALS_ARE_INVALID';
    expect(await tryPassword('wrong')).toMatchObject({ status: 401, body: { errorCode, wrongLoginAttempts } });
  }
  const locked = { status: 401, body: { errorCode: 'USER_ACCOUNT_IS_LOCKED' } };
  expect(await tryPassword('wrong')).toMatchObject(locked);
  expect(await tryPassword('Sunny-Day-7')).toMatchObject(locked);
  await ask('POST', '/auth/resetpassword', { body: { email: 'anna@otter.test', appId: 20 } });
  expect((await tryPassword('Sunny-Day-7')).status).toBe(200);
});

it('refuses a password that has run out, and the tokens that came with it', async () => {
  const token = await logIn('eva');
  await control('PUT', '/clock', { advance: 3 * 24 * 3600 });
  expect(await tryPassword('Sunny-Day-7', 'eva@otter.test')).toMatchObject({
    status: 401,
    body: { errorCode: 'USER_CREDENTIALS_HAVE_EXPIRED' },
  });
  expect(await ask('GET', '/customers/1006', { token })).toMatchObject({
    status: 401,
    body: { errorCode: 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID' },
  });
});

it('renews tokens once, and keeps the earlier access token good', async () => {
  const { body: tokens } = await tryPassword('Sunny-Day-7');
  const renewal = `/vyronline/oauth/access_token?grant_type=refresh_token&refresh_token=${tokens.refresh_token}`;
  const { body: renewed } = await request('POST', renewal);
  expect(await request('POST', renewal)).toMatchObject({ status: 400, body: {} });
  for (const token of [tokens.access_token, renewed.access_token]) {
    expect((await ask('GET', '/customers/1001', { token })).status).toBe(200);
  }
});
