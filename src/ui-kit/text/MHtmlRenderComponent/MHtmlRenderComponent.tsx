import { useThemeColors, useThemeFonts } from '@/foundation/store/theme';
import { openAddress } from '@/platform/browser';
import { HtmlView } from '@/platform/html';

/** Draws rich text from the club; nothing in it can run. */
export function MHtmlRenderComponent({ content }: { content?: string }) {
  const { gray, primary } = useThemeColors();
  const { secondaryRegular, secondaryBold, secondaryItalic } = useThemeFonts();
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
      onLink={openAddress}
    />
  );
}
