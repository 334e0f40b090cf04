/*
 * Supplies samples for two text components: MText in every type that the default dark theme
 * yields, and MHtmlRenderComponent with ordinary and with active markup. The type list is read
 * once on load and mapped to samples, so it grows with the theme's types.
 */
import { defaultDarkTheme } from '@/foundation/config/theme';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { MText } from '@/ui-kit/text/MText/MText';
import { createTextTypes, type MTextType } from '@/ui-kit/text/MText/textTypes';
import type { Samples } from '../types';

const types = Object.keys(createTextTypes(defaultDarkTheme.fonts)) as MTextType[];

const richText = `<h2>Booking rules</h2><p>Book up to <b>seven days</b> ahead, and <i>cancel</i> in time.</p>
<ul><li>Bring a towel</li><li>Come ten minutes before the class, so that the coach can set up your place</li></ul>
<ol><li>Warm up</li><li>Train</li></ol><p><a href="https://example.com">All rules</a></p>`;

export const samples: Samples = {
  MText: types.map((type) => ({
    title: type,
    // The type doubles as the title; primarySuperXlBold shows one letter instead of the phrase.
    Draw: () => <MText type={type} color="#FFFFFF" title={type === 'primarySuperXlBold' ? 'Å' : 'Yoga på Söder'} />,
  })),
  MHtmlRenderComponent: [
    { title: 'what clubs write', Draw: () => <MHtmlRenderComponent content={richText} /> },
    {
      title: 'what must not run',
      Draw: () => <MHtmlRenderComponent content={`<p onclick="alert(1)">Harmless</p><script>alert(2)</script>`} />,
    },
  ],
};
