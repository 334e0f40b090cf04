import { type DomVisitorCallbacks, type RenderersProps, RenderHTML } from '@fobos531/react-native-render-html';
import { useMemo, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { HtmlViewComponent } from './html.types';
import { SAFE_URL } from './safeUrl';

/** The only styles that texts from the server keep, apart from bold and italic, for which there are `FONT_FACE_RULES`.
 * Others, such as colours, come from the program in which the text was written, and don't suit the app. */
const ALLOWED_STYLES = ['textAlign', 'textDecorationLine'] as const;

/** Finds an element's font face by its tag and `style` attribute. The first match counts, so the style takes
 * precedence. */
const FONT_FACE_RULES = [
  { face: 'bold', pattern: /font-weight:\s*(?:bold|[6-9]00)/ },
  { face: 'italic', pattern: /font-style:\s*(?:italic|oblique)/ },
  { face: 'regular', pattern: /font-weight:\s*(?:normal|[1-5]00)/ },
  { face: 'bold', pattern: /^<(?:b|dt|h[1-6]|strong|th)>/ },
  { face: 'italic', pattern: /^<(?:address|cite|dfn|em|figcaption|i|var)>/ },
];

/** Gives each element the class of its font face. On phones, bold and italic text needs a font file of its own, so the
 * styles `fontWeight` and `fontStyle` can't be used. */
const assignFontFaces: DomVisitorCallbacks = {
  onElement: ({ name, attribs }) => {
    attribs.class = FONT_FACE_RULES.find(({ pattern }) => pattern.test(`<${name}> ${attribs.style}`))?.face ?? '';
  },
};
const createFontStyle = (fontFamily: string) => ({ fontFamily, fontStyle: 'normal', fontWeight: 'normal' }) as const;

const TEXT_PROPS = { allowFontScaling: false };

export const HtmlView: HtmlViewComponent = ({
  html,
  color,
  linkColor,
  fontSize,
  fontFamily,
  boldFamily,
  italicFamily,
  onLink,
}) => {
  const { width } = useWindowDimensions();
  const latestOnLink = useRef(onLink);
  latestOnLink.current = onLink;

  // Memoized, because the library parses the whole text again when it gets a new object.
  const styleProps = useMemo(
    () => ({
      baseStyle: { color, fontSize, fontFamily },
      emSize: fontSize,
      classesStyles: {
        regular: createFontStyle(fontFamily),
        bold: createFontStyle(boldFamily),
        italic: createFontStyle(italicFamily),
      },
      tagsStyles: { a: { color: linkColor, textDecorationColor: linkColor } },
      systemFonts: [fontFamily, boldFamily, italicFamily],
      allowedStyles: [...ALLOWED_STYLES],
    }),
    [color, linkColor, fontSize, fontFamily, boldFamily, italicFamily],
  );
  const source = useMemo(() => ({ html }), [html]);
  const renderersProps = useMemo<Partial<RenderersProps>>(
    () => ({
      a: {
        onPress: (_event, url) => {
          if (SAFE_URL.test(url)) latestOnLink.current(url);
        },
      },
    }),
    [],
  );

  return (
    <RenderHTML
      {...styleProps}
      defaultTextProps={TEXT_PROPS}
      domVisitors={assignFontFaces}
      source={source}
      renderersProps={renderersProps}
      contentWidth={width}
      enableExperimentalMarginCollapsing
    />
  );
};
