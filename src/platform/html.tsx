import { type RenderersProps, RenderHTML } from '@fobos531/react-native-render-html';
import { useMemo, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { HtmlViewComponent } from './html.types';
import { SAFE_ADDRESS } from './safeAddress';

/** Texts come with the colours and sizes of the program they were written in, which the app's page cannot show. */
const KEPT_STYLES = ['fontStyle', 'fontWeight', 'textAlign', 'textDecorationLine'] as const;

const PLAIN_TEXT = { allowFontScaling: false };

export const HtmlView: HtmlViewComponent = ({ html, color, linkColor, fontSize, fontFamily, onLink }) => {
  const { width } = useWindowDimensions();
  const latestOnLink = useRef(onLink);
  latestOnLink.current = onLink;

  // The renderer parses the whole text again whenever one of these is a new object.
  const look = useMemo(
    () => ({
      baseStyle: { color, fontSize, fontFamily },
      emSize: fontSize,
      tagsStyles: { a: { color: linkColor, textDecorationColor: linkColor } },
      systemFonts: [fontFamily],
      allowedStyles: [...KEPT_STYLES],
    }),
    [color, linkColor, fontSize, fontFamily],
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
      source={source}
      renderersProps={links}
      contentWidth={width}
      enableExperimentalMarginCollapsing
    />
  );
};
