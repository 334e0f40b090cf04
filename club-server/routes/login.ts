/*
 * Finds an app by its code, logs members in, renews their tokens and resets passwords. The
 * handlers check the input and leave the work to the login rules and the club's tokens.
 */
import { loginRequired, noLogin } from '../core/access';
import { throwHttpError } from '../core/httpErrors';
import { number, optional, parseFields, text } from '../core/parseFields';
import { get, post, type Route } from '../core/router';
import { logIn, resetPassword } from '../rules/login';

/**
 * A token request with a grant type other than `refresh_token` ends with status 400.
 */
export const loginRoutes: Route[] = [
  get('/directory/apps', noLogin, ({ club, query }) =>
    club.records.app
      .where(({ code }) => code === query.appCode)
      .map(({ id }) => ({ api3Url: '/vyronline', appId: id })),
  ),
  post('/vyronline/oauth/access_token', noLogin, ({ club, query }) =>
    query.grant_type === 'refresh_token' ? club.tokens.renew(query.refresh_token ?? '') : throwHttpError(400),
  ),
  post('/auth/login', noLogin, ({ club, body }) => {
    const { username, password } = parseFields(body, { username: text, password: text });
    return logIn(club, username, password);
  }),
  post('/auth/validate', loginRequired, () => ({})),
  post('/auth/resetpassword', noLogin, ({ club, body }) => {
    // Only the email address reaches `resetPassword`; `appId` may be left out.
    const { email } = parseFields(body, { email: text, appId: optional(number) });
    resetPassword(club, email);
  }),
];
