import { open, own } from '../core/access';
import { refuse } from '../core/httpErrors';
import { number, optional, read, text } from '../core/parseFields';
import { get, post, type Route } from '../core/router';
import { logIn, resetPassword } from '../rules/login';

export const loginRoutes: Route[] = [
  get('/directory/apps', open, ({ club, query }) =>
    club.records.app
      .where(({ code }) => code === query.appCode)
      .map(({ id }) => ({ api3Url: '/vyronline', appId: id })),
  ),
  post('/vyronline/oauth/access_token', open, ({ club, query }) =>
    query.grant_type === 'refresh_token' ? club.tokens.renew(query.refresh_token ?? '') : refuse(400),
  ),
  post('/auth/login', open, ({ club, body }) => {
    const { username, password } = read(body, { username: text, password: text });
    return logIn(club, username, password);
  }),
  post('/auth/validate', own, () => ({})),
  post('/auth/resetpassword', open, ({ club, body }) => {
    const { email } = read(body, { email: text, appId: optional(number) });
    resetPassword(club, email);
  }),
];
