import { noLogin } from '../core/access';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { optional, parseFields, text } from '../core/parseFields';
import { redirect } from '../core/responseData';
import { get, post, type Route } from '../core/router';
import { renderButton, renderPage } from '../pages/layout';
import { getPageContent } from '../pages/linkPages';
import { markup } from '../pages/markup';
import type { PageLink, StoredSignatureCase } from '../records';
import { appendQuery } from '../rules/returnUrls';
import { signDocument } from '../rules/signing';

function getPageLink({ records }: Club, { page, link: id }: { page: string; link: number }): PageLink {
  const link = records.pageLinks.get(id);
  return link.page === page ? link : throwHttpError(404, 'ID_NOT_FOUND');
}

/** Renders the page that a link leads to. A second form on the page returns to the app with any query parameters that
 * somebody types in, to try out how the app reacts. */
function renderLinkPage(club: Club, link: PageLink) {
  const { heading, rows, buttons } = getPageContent(club, link);
  return renderPage(
    heading,
    rows,
    markup`<form method="post">${Object.keys(buttons).map(renderButton)}</form>
<form method="post"><label>Other keys <input name="keys" autocapitalize="none"></label>${renderButton('Return')}</form>`,
  );
}

/** Renders a contract to sign. The app opens it in a separate browser, which the member closes to return to the app. */
function renderSigningPage({ signed, directDebitConsentSe }: StoredSignatureCase) {
  const contract = directDebitConsentSe === undefined ? 'membership' : 'Autogiro';
  return renderPage(
    signed ? 'Signed. Thank you!' : `Your ${contract} contract`,
    [],
    markup`<form method="post">${signed ? [] : renderButton('Sign')}
<button type="button" onclick="window.close()">Close</button></form>`,
  );
}

export const pagesRoutes: Route[] = [
  get('/pages/signing/{document}', noLogin, ({ club, params }) =>
    renderSigningPage(club.records.signatureCases.get(params.document)),
  ),
  post('/pages/signing/{document}', noLogin, ({ club, params }) => {
    const document = club.records.signatureCases.get(params.document);
    signDocument(club, document);
    return renderSigningPage(document);
  }),
  get('/pages/<page>/{link}', noLogin, ({ club, params }) => renderLinkPage(club, getPageLink(club, params))),
  post('/pages/<page>/{link}', noLogin, ({ club, params, body }) => {
    const link = getPageLink(club, params);
    const { press, keys = '' } = parseFields(body, { press: text, keys: optional(text) });
    const { buttons } = getPageContent(club, link);
    if (press === 'Return') return redirect(appendQuery(link.returnUrl, keys));
    const runAction = Object.hasOwn(buttons, press) && buttons[press];
    return runAction ? redirect(appendQuery(link.returnUrl, runAction())) : renderLinkPage(club, link);
  }),
];
