import { type CSSProperties, useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebPageComponent } from './webView.types';

/** White paper below the page, as everywhere: many pages bring none. */
const FILLING: CSSProperties = { backgroundColor: 'white', border: 0, flex: 1, width: '100%' };

/** A frame of another origin keeps its address to itself. */
function readAddress(frame: HTMLIFrameElement): string | null {
  try {
    return frame.contentWindow?.location.href ?? null;
  } catch {
    return null;
  }
}

/** An error loads as well as any page: its status tells, or that it was written for the app and not for people. */
function hasFailed({ contentDocument, contentWindow }: HTMLIFrameElement): boolean {
  const [page] = contentWindow?.performance.getEntriesByType('navigation') ?? [];
  return contentDocument?.contentType !== 'text/html' || Number(Reflect.get(page ?? {}, 'responseStatus')) >= 400;
}

/** A page may tell its own address and no other. */
function readMessage({ data, origin }: MessageEvent): string | null {
  const address = data?.address;
  return typeof address === 'string' && address.startsWith(`${origin}/`) ? address : null;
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
  const lastAddress = useRef('');

  const reportOnce = useCallback(
    (address: string | null) => {
      if (!address || address === lastAddress.current) return;
      lastAddress.current = address;
      onAddressChange?.(address);
    },
    [onAddressChange],
  );

  useEffect(() => {
    const listen = (message: MessageEvent) => {
      if (message.source === frame.current?.contentWindow) reportOnce(readMessage(message));
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [reportOnce]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        src={url}
        title={accessibilityLabel ?? url}
        aria-description={accessibilityHint}
        data-testid={testID}
        style={FILLING}
        onLoad={({ currentTarget }) => {
          const address = readAddress(currentTarget);
          reportOnce(address);
          onLoadEnd?.();
          if (!address || hasFailed(currentTarget)) onLoadFailed?.();
        }}
      />
    </View>
  );
};
