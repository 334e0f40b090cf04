/*
 * Pins down how server HTML becomes preview text, how list dashes become boxes and when a text
 * counts as HTML.
 */
import { getSimpleTextFormatWithRegex, getSimplifiedTextFormatWithRegex, isHTMLTextFormatWithRegex } from './htmlText';

// The results depend on the order of the replacements. Tags go before entities are decoded, so
// `&lt;new&gt;` survives as `<new>`. Entities are decoded in a single pass, so `&amp;auml;` stops
// at `&auml;`. Nothing is trimmed: the last `</li>` leaves a space at the end.
it.each([
  { html: '<ul><li>Yoga</li><li>for  all</li></ul>', text: 'Yoga for all ' },
  { html: '<b> x </b>', text: ' x ' },
  { html: '<a\nhref="/yoga">Yoga</a> <> at <5', text: 'Yoga <> at <5' },
  { html: 'Tea &amp; yoga&nbsp;&lt;new&gt;', text: 'Tea & yoga <new>' },
  {
    html: 'Tr&auml;na p&aring; S&ouml;der &ndash; &Oslash;l &amp;auml; &zcaron;&ntilde;&szlig;',
    text: 'Träna på Söder – Øl &auml; žñß',
  },
  {
    html: 'Don&rsquo;t &ldquo;stop&rdquo;&hellip; 5&euro; &agrave; l&apos;eau, gar&ccedil;on, &sup2;&frac12;&Omega;&omega;',
    text: "Don’t “stop”… 5€ à l'eau, garçon, ²½Ωω",
  },
  { html: 'It&#39;s &#8211; &#x2019;&#X1f9d8;', text: "It's – ’🧘" },
  {
    html: '&amp;rsquo; &constructor; &unknown; &#x110000; &#x; R&D; AT&T',
    text: '&rsquo; &constructor; &unknown; &#x110000; &#x; R&D; AT&T',
  },
  { html: 'Shoes off.<script>var a = 1;</script><STYLE media="all">p {}</style > Smile.', text: 'Shoes off. Smile.' },
  { html: undefined, text: '' },
])('converts $html to the plain text "$text"', ({ html, text }) => {
  expect(getSimpleTextFormatWithRegex(html)).toBe(text);
});

// The pattern needs a line break before the dash, which the first line lacks. It also swallows up
// to two spaces of indent.
it('turns list dashes into ticked boxes, except on the first line and after an indent of more than two spaces', () => {
  expect(getSimplifiedTextFormatWithRegex('- bag\n- towel\n - water\n  - shoes\n   - mat')).toBe(
    '- bag\n☑ towel\n☑ water\n☑ shoes\n   - mat',
  );
});

// A line break inside the tags is fine, but a space before or a line break after them isn't.
it.each([
  { text: '<p>x\n</p>', isHtml: true },
  { text: ' <p>x</p>', isHtml: false },
  { text: '<p>x</p>\n', isHtml: false },
])('isHTMLTextFormatWithRegex returns $isHtml for "$text"', ({ text, isHtml }) => {
  expect(isHTMLTextFormatWithRegex(text)).toBe(isHtml);
});
