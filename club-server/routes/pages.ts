import { open } from '../core/access';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { optional, read, text } from '../core/parseFields';
import { redirect } from '../core/responseData';
import { get, post, type Route } from '../core/router';
import { buttonOf, layOut } from '../pages/layout';
import { describePage } from '../pages/linkPages';
import { markup } from '../pages/markup';
import type { PageLink, StoredSignatureCase } from '../records';
import { withKeys } from '../rules/returnUrls';
import { sign } from '../rules/signing';

function linkOf({ records }: Club, { page, link: id }: { page: string; link: number }): PageLink {
  const link = records.pageLinks.get(id);
  return link.page === page ? link : refuse(404, 'ID_NOT_FOUND');
}

/** With the second form any address can be had that the app may ever meet. */
function showLink(club: Club, link: PageLink) {
  const { heading, rows, buttons } = describePage(club, link);
  return layOut(
    heading,
    rows,
    markup`<form method="post">${Object.keys(buttons).map(buttonOf)}</form>
<form method="post"><label>Other keys <input name="keys" autocapitalize="none"></label>${buttonOf('Return')}</form>`,
  );
}

/** The member comes here in a browser of its own, and closes it to get back to the app. */
function showDocument({ signed, directDebitConsentSe }: StoredSignatureCase) {
  const contract = directDebitConsentSe === undefined ? 'membership' : 'Autogiro';
  return layOut(
    signed ? 'Signed. Thank you!' : `Your ${contract} contract`,
    [],
    markup`<form method="post">${signed ? [] : buttonOf('Sign')}
<button type="button" onclick="window.close()">Close</button></form>`,
  );
}

export const pagesRoutes: Route[] = [
  get('/pages/signing/{document}', open, ({ club, params }) =>
    showDocument(club.records.signatureCases.get(params.document)),
  ),
  post('/pages/signing/{document}', open, ({ club, params }) => {
    const document = club.records.signatureCases.get(params.document);
    sign(club, document);
    return showDocument(document);
  }),
  get('/pages/<page>/{link}', open, ({ club, params }) => showLink(club, linkOf(club, params))),
  post('/pages/<page>/{link}', open, ({ club, params, body }) => {
    const link = linkOf(club, params);
    const { press, keys = '' } = read(body, { press: text, keys: optional(text) });
    const { buttons } = describePage(club, link);
    if (press === 'Return') return redirect(withKeys(link.returnUrl, keys));
    const carryOut = Object.hasOwn(buttons, press) && buttons[press];
    return carryOut ? redirect(withKeys(link.returnUrl, carryOut())) : showLink(club, link);
  }),
];
