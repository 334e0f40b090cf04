import DOMPurify from 'dompurify';
import { type MouseEvent, useLayoutEffect, useRef } from 'react';
import type { HtmlViewComponent } from './html.types';
import { SAFE_URL } from './safeUrl';

const TEXT_TAGS =
  'a abbr address b big blockquote br caption center cite code dd del div dl dt em figcaption figure h1 h2 h3 h4 h5 h6 ' +
  'hr i img ins li mark ol p pre q s section small span strong sub sup table tbody td tfoot th thead tr u ul';

const NUMERIC_ATTRIBUTES = ['colspan', 'rowspan', 'start', 'width', 'height'];

const SANITIZE_OPTIONS = {
  ALLOWED_TAGS: TEXT_TAGS.split(' '),
  ALLOWED_ATTR: ['href', 'src', 'alt', 'style', ...NUMERIC_ATTRIBUTES],
  ALLOWED_URI_REGEXP: SAFE_URL,
  ADD_URI_SAFE_ATTR: NUMERIC_ATTRIBUTES,
  ALLOW_DATA_ATTR: false,
};

/** The only styles that texts from the server keep. Others, such as colours, come from the program in which the text
 * was written, and don't suit the app. */
const ALLOWED_STYLES = ['font-style', 'font-weight', 'text-align', 'text-decoration-line'];

const IMAGE_STYLE = { display: 'block', height: 'auto', margin: '0 auto', maxWidth: '100%' };

function removeDisallowedStyles(element: HTMLElement) {
  const allowedStyles = ALLOWED_STYLES.map((name) => [name, element.style.getPropertyValue(name)] as const);
  element.removeAttribute('style');
  for (const [name, value] of allowedStyles) element.style.setProperty(name, value);
}

/** Removes everything from the server's HTML that could do harm, and adapts the rest to the app. */
export function createSafeContent(html: string, linkColor: string): DocumentFragment {
  const content =
    DOMPurify.sanitize(html, { ...SANITIZE_OPTIONS, RETURN_DOM_FRAGMENT: true }) ?? new DocumentFragment();
  for (const element of content.querySelectorAll<HTMLElement>('[style]')) removeDisallowedStyles(element);
  for (const link of content.querySelectorAll('a')) link.style.color = linkColor;
  // Many texts were written for wide pages, but must not be wider than the phone.
  for (const element of content.querySelectorAll('[width]:not(img)')) element.removeAttribute('width');
  for (const preformatted of content.querySelectorAll('pre')) preformatted.style.whiteSpace = 'pre-wrap';
  for (const image of content.querySelectorAll('img')) {
    Object.assign(image.style, IMAGE_STYLE);
    if (!image.hasAttribute('alt')) image.alt = ''; // otherwise a screen reader reads out the URL
    const replaceWithAltText = () => image.replaceWith(image.alt);
    image.addEventListener('error', replaceWithAltText);
    if (!image.src) replaceWithAltText();
  }
  return content;
}

/** Shows HTML from the server. Everything unsafe is removed first, and pressed links go to `onLink`. */
export const HtmlView: HtmlViewComponent = ({ html, color, linkColor, fontSize, fontFamily, onLink }) => {
  const element = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    element.current?.replaceChildren(createSafeContent(html, linkColor));
  }, [html, linkColor]);

  const openLink = (click: MouseEvent) => {
    const link = click.target instanceof Element && click.target.closest<HTMLAnchorElement>('a[href]');
    if (!link) return;
    click.preventDefault();
    onLink(link.href);
  };

  // The `div` needs no role and no key handler. It only handles clicks on the links inside it, and browsers turn the
  // Enter key on a link into a click.
  return (
    <div ref={element} onClickCapture={openLink} style={{ color, fontSize, fontFamily, overflowWrap: 'anywhere' }} />
  );
};
