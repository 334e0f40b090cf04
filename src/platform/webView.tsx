import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { openUrl } from './browser';
import { getExternalAppUrl } from './externalAppUrl';
import type { WebPageComponent } from './webView.types';

/** Returns whether the web view may load a URL. Opens it outside the web view if it leads to another app, such as the
 * bank's. */
function shouldLoadInWebView({ url }: { url: string }): boolean {
  const appUrl = getExternalAppUrl(url);
  if (appUrl) void openUrl(appUrl);
  return !appUrl;
}

export const WebPage: WebPageComponent = ({ url, onAddressChange, onLoadFailed, ...viewProps }) => {
  const latestUrl = useRef('');
  /** Skips repetitions, because the web view reports a URL when it starts loading and again when it has loaded. */
  const reportIfChanged = (newUrl: string) => {
    if (newUrl === latestUrl.current) return;
    latestUrl.current = newUrl;
    onAddressChange?.(newUrl);
  };
  return (
    <WebView
      {...viewProps}
      source={{ uri: url }}
      originWhitelist={['*']} // otherwise links to other apps would never reach `shouldLoadInWebView`
      onShouldStartLoadWithRequest={shouldLoadInWebView}
      setSupportMultipleWindows={false}
      onNavigationStateChange={(page) => reportIfChanged(page.url)}
      onError={onLoadFailed}
      onHttpError={onLoadFailed}
      // The page has crashed. It isn't reloaded automatically, because that could repeat a payment.
      onContentProcessDidTerminate={onLoadFailed}
      onRenderProcessGone={onLoadFailed}
    />
  );
};
