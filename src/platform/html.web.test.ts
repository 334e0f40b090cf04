/** @jest-environment jsdom */
import { toSafeContent } from './html.web';

function draw(html: string): string {
  const page = document.createElement('div');
  page.append(toSafeContent(html, 'orange'));
  return page.innerHTML;
}

it.each([
  { danger: 'a script', html: '<p>Hi<script>steal()</script></p>', left: '<p>Hi</p>' },
  { danger: 'an event attribute', html: '<p onclick="steal()">Hi</p>', left: '<p>Hi</p>' },
  { danger: 'a frame', html: '<p>Hi</p><iframe src="https://evil.example"></iframe>', left: '<p>Hi</p>' },
  { danger: 'a form', html: '<form action="https://evil.example">Hi<input></form>', left: 'Hi' },
  { danger: 'a place above the page', html: '<p style="position: fixed; top: 0">Hi</p>', left: '<p>Hi</p>' },
  { danger: 'a script link', html: '<a href="javascript:steal()">Hi</a>', left: '<a style="color: orange;">Hi</a>' },
  { danger: 'a picture without an address', html: '<p><img src="x:y" alt="Hi"></p>', left: '<p>Hi</p>' },
  { danger: 'a data link', html: '<a href="data:text/html,x">Hi</a>', left: '<a style="color: orange;">Hi</a>' },
])('leaves out $danger', ({ html, left }) => {
  expect(draw(html)).toBe(left);
});

it('keeps what a text is made of', () => {
  const html = '<h1>Hours</h1><table><tbody><tr><td colspan="2">6-22</td></tr></tbody></table>';
  expect(draw(html)).toBe(html);
  expect(draw('<table width="900"></table><pre>a  b</pre>')).toBe(
    '<table></table><pre style="white-space: pre-wrap;">a  b</pre>',
  );
  expect(draw('<p style="text-align: center; color: black">Hi</p>')).toBe('<p style="text-align: center;">Hi</p>');
  expect(draw('<a href="https://club.example">Hi</a>')).toContain('href="https://club.example"');
});
