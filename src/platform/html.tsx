import { type DomVisitorCallbacks, type RenderersProps, RenderHTML } from '@fobos531/react-native-render-html';
import { useMemo, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { HtmlViewComponent } from './html.types';
import { SAFE_ADDRESS } from './safeUrl';

/** Texts come with the colours and sizes of the program they were written in, which the app's page cannot show. */
const KEPT_STYLES = ['textAlign', 'textDecorationLine'] as const;

/** The first that fits an element, by its own style or else by its name. */
const FACES = [
  { face: 'bold', mark: /font-weight:\s*(?:bold|[6-9]00)/ },
  { face: 'italic', mark: /font-style:\s*(?:italic|oblique)/ },
  { face: 'regular', mark: /font-weight:\s*(?:normal|[1-5]00)/ },
  { face: 'bold', mark: /^<(?:b|dt|h[1-6]|strong|th)>/ },
  { face: 'italic', mark: /^<(?:address|cite|dfn|em|figcaption|i|var)>/ },
];

/** Phones make no bold or italic letters from a font of the app: each face is a font of its own. */
const chooseFaces: DomVisitorCallbacks = {
  onElement: ({ name, attribs }) => {
    attribs.class = FACES.find(({ mark }) => mark.test(`<${name}> ${attribs.style}`))?.face ?? '';
  },
};
const toFace = (fontFamily: string) => ({ fontFamily, fontStyle: 'normal', fontWeight: 'normal' }) as const;

const PLAIN_TEXT = { allowFontScaling: false };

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

  // The renderer parses the whole text again whenever one of these is a new object.
  const look = useMemo(
    () => ({
      baseStyle: { color, fontSize, fontFamily },
      emSize: fontSize,
      classesStyles: { regular: toFace(fontFamily), bold: toFace(boldFamily), italic: toFace(italicFamily) },
      tagsStyles: { a: { color: linkColor, textDecorationColor: linkColor } },
      systemFonts: [fontFamily, boldFamily, italicFamily],
      allowedStyles: [...KEPT_STYLES],
    }),
    [color, linkColor, fontSize, fontFamily, boldFamily, italicFamily],
  );
  const source = useMemo(() => ({ html }), [html]);
  const links = useMemo<Partial<RenderersProps>>(
    () => ({
      a: {
        onPress: (_press, address) => {
          if (SAFE_ADDRESS.test(address)) latestOnLink.current(address);
        },
      },
    }),
    [],
  );

  return (
    <RenderHTML
      {...look}
      defaultTextProps={PLAIN_TEXT}
      domVisitors={chooseFaces}
      source={source}
      renderersProps={links}
      contentWidth={width}
      enableExperimentalMarginCollapsing
    />
  );
};
