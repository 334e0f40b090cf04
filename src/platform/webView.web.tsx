import { type CSSProperties, useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebPageComponent } from './webView.types';

/** The background is white, as in any browser, because many pages don't set one. */
const FRAME_STYLE: CSSProperties = { backgroundColor: 'white', border: 0, flex: 1, width: '100%' };

/** Returns the URL of the page in the frame, or null for a page of another origin, whose URL browsers hide. */
function getFrameUrl(frame: HTMLIFrameElement): string | null {
  try {
    return frame.contentWindow?.location.href ?? null;
  } catch {
    return null;
  }
}

/** Whether the server has sent an error instead of a page. Browsers don't report that, so this checks the HTTP status,
 * and that the content is HTML: errors from the API are JSON. */
function hasFailed({ contentDocument, contentWindow }: HTMLIFrameElement): boolean {
  const [page] = contentWindow?.performance.getEntriesByType('navigation') ?? [];
  return contentDocument?.contentType !== 'text/html' || Number(Reflect.get(page ?? {}, 'responseStatus')) >= 400;
}

/** Returns the URL that a page of another origin reports about itself with `postMessage`. A page can only report URLs
 * of its own origin. */
function getUrlFromMessage({ data, origin }: MessageEvent): string | null {
  const reportedUrl = data?.address;
  return typeof reportedUrl === 'string' && reportedUrl.startsWith(`${origin}/`) ? reportedUrl : null;
}

export const WebPage: WebPageComponent = ({
  url,
  onAddressChange,
  onLoadEnd,
  onLoadFailed,
  testID,
  accessibilityLabel,
  accessibilityHint,
  style,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const latestUrl = useRef('');

  const reportIfChanged = useCallback(
    (newUrl: string | null) => {
      if (!newUrl || newUrl === latestUrl.current) return;
      latestUrl.current = newUrl;
      onAddressChange?.(newUrl);
    },
    [onAddressChange],
  );

  useEffect(() => {
    const handleMessage = (message: MessageEvent) => {
      if (message.source === frame.current?.contentWindow) reportIfChanged(getUrlFromMessage(message));
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [reportIfChanged]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        src={url}
        title={accessibilityLabel ?? url}
        aria-description={accessibilityHint}
        data-testid={testID}
        style={FRAME_STYLE}
        onLoad={({ currentTarget }) => {
          const frameUrl = getFrameUrl(currentTarget);
          reportIfChanged(frameUrl);
          onLoadEnd?.();
          if (!frameUrl || hasFailed(currentTarget)) onLoadFailed?.();
        }}
      />
    </View>
  );
};
