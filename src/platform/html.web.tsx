import DOMPurify from 'dompurify';
import { type MouseEvent, useLayoutEffect, useRef } from 'react';
import type { HtmlViewComponent } from './html.types';
import { SAFE_ADDRESS } from './safeUrl';

const TEXT_TAGS =
  'a abbr address b big blockquote br caption center cite code dd del div dl dt em figcaption figure h1 h2 h3 h4 h5 h6 ' +
  'hr i img ins li mark ol p pre q s section small span strong sub sup table tbody td tfoot th thead tr u ul';

const NUMBERS = ['colspan', 'rowspan', 'start', 'width', 'height'];

const RULES = {
  ALLOWED_TAGS: TEXT_TAGS.split(' '),
  ALLOWED_ATTR: ['href', 'src', 'alt', 'style', ...NUMBERS],
  ALLOWED_URI_REGEXP: SAFE_ADDRESS,
  ADD_URI_SAFE_ATTR: NUMBERS,
  ALLOW_DATA_ATTR: false,
};

/** Texts come with the colours and sizes of the program they were written in, which the app's page cannot show. */
const KEPT_STYLES = ['font-style', 'font-weight', 'text-align', 'text-decoration-line'];

const PICTURE_STYLE = { display: 'block', height: 'auto', margin: '0 auto', maxWidth: '100%' };

function keepPlainStyles(element: HTMLElement) {
  const kept = KEPT_STYLES.map((name) => [name, element.style.getPropertyValue(name)] as const);
  element.removeAttribute('style');
  for (const [name, value] of kept) element.style.setProperty(name, value);
}

export function toSafeContent(html: string, linkColor: string): DocumentFragment {
  const content = DOMPurify.sanitize(html, { ...RULES, RETURN_DOM_FRAGMENT: true }) ?? new DocumentFragment();
  for (const element of content.querySelectorAll<HTMLElement>('[style]')) keepPlainStyles(element);
  for (const link of content.querySelectorAll('a')) link.style.color = linkColor;
  // What was written for a wide page is read on a narrow one: nothing in it may reach beyond the edge.
  for (const element of content.querySelectorAll('[width]:not(img)')) element.removeAttribute('width');
  for (const lines of content.querySelectorAll('pre')) lines.style.whiteSpace = 'pre-wrap';
  for (const picture of content.querySelectorAll('img')) {
    Object.assign(picture.style, PICTURE_STYLE);
    if (!picture.hasAttribute('alt')) picture.alt = ''; // or a screen reader spells its address
    const describe = () => picture.replaceWith(picture.alt);
    picture.addEventListener('error', describe);
    if (!picture.src) describe();
  }
  return content;
}

export const HtmlView: HtmlViewComponent = ({ html, color, linkColor, fontSize, fontFamily, onLink }) => {
  const element = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    element.current?.replaceChildren(toSafeContent(html, linkColor));
  }, [html, linkColor]);

  const openLink = (click: MouseEvent) => {
    const link = click.target instanceof Element && click.target.closest<HTMLAnchorElement>('a[href]');
    if (!link) return;
    click.preventDefault();
    onLink(link.href);
  };

  // The links inside take the key presses; the element itself is nothing to press.
  return (
    <div ref={element} onClickCapture={openLink} style={{ color, fontSize, fontFamily, overflowWrap: 'anywhere' }} />
  );
};
