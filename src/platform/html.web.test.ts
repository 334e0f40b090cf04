/** @jest-environment jsdom */
import { createSafeContent } from './html.web';

/**
 * Moves the cleaned fragment into a `div`, because a fragment has no `innerHTML`. The link colour
 * is always orange, which is why links in the results have a style.
 */
function sanitize(html: string): string {
  const page = document.createElement('div');
  page.append(createSafeContent(html, 'orange'));
  return page.innerHTML;
}

// A script disappears with its content, but a form leaves its text behind. Links with a forbidden
// URL lose only their `href`. The image loses its `src`, so its alternative text replaces it at
// once, without waiting for a loading error.
it.each([
  { content: 'a script', html: '<p>Hi<script>steal()</script></p>', result: '<p>Hi</p>' },
  { content: 'an event attribute', html: '<p onclick="steal()">Hi</p>', result: '<p>Hi</p>' },
  { content: 'a frame', html: '<p>Hi</p><iframe src="https://evil.example"></iframe>', result: '<p>Hi</p>' },
  { content: 'a form', html: '<form action="https://evil.example">Hi<input></form>', result: 'Hi' },
  {
    content: 'a position outside the text flow',
    html: '<p style="position: fixed; top: 0">Hi</p>',
    result: '<p>Hi</p>',
  },
  {
    content: 'a link to a script',
    html: '<a href="javascript:steal()">Hi</a>',
    result: '<a style="color: orange;">Hi</a>',
  },
  { content: 'an image with an unsafe URL', html: '<p><img src="x:y" alt="Hi"></p>', result: '<p>Hi</p>' },
  {
    content: 'a link to a data URL',
    html: '<a href="data:text/html,x">Hi</a>',
    result: '<a style="color: orange;">Hi</a>',
  },
])('removes $content from HTML', ({ html, result }) => {
  expect(sanitize(html)).toBe(result);
});

it('keeps headings, tables, text alignment and web links in HTML', () => {
  const html = '<h1>Hours</h1><table><tbody><tr><td colspan="2">6-22</td></tr></tbody></table>';
  expect(sanitize(html)).toBe(html);
  // The table loses its fixed width, and the preformatted text may wrap but keeps both spaces.
  expect(sanitize('<table width="900"></table><pre>a  b</pre>')).toBe(
    '<table></table><pre style="white-space: pre-wrap;">a  b</pre>',
  );
  // Only the allowed property survives when a style mixes both kinds.
  expect(sanitize('<p style="text-align: center; color: black">Hi</p>')).toBe('<p style="text-align: center;">Hi</p>');
  // Checks just the address, because the link also gets a colour.
  expect(sanitize('<a href="https://club.example">Hi</a>')).toContain('href="https://club.example"');
});
