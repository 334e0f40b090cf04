/*
 * Passes HTML to `HtmlView` with the theme's colours and fonts, and hands pressed links to
 * `openUrl`.
 */
import { useThemeColors, useThemeFonts } from '@/foundation/store/theme';
import { openUrl } from '@/platform/browser';
import { HtmlView } from '@/platform/html';

/** Renders HTML that the club has written. Scripts in it never run. */
export function MHtmlRenderComponent({ content }: { content?: string }) {
  const { gray, primary } = useThemeColors();
  const { secondaryRegular, secondaryBold, secondaryItalic } = useThemeFonts();
  // This return must stay below the hooks, because React needs them to run in the same order on
  // each render.
  if (!content) return null;
  return (
    <HtmlView
      html={content}
      color={gray[100]}
      linkColor={primary[200]}
      fontSize={16}
      fontFamily={secondaryRegular}
      boldFamily={secondaryBold}
      italicFamily={secondaryItalic}
      onLink={openUrl}
    />
  );
}
