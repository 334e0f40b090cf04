import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { openAddress } from './browser';
import { readAppAddress } from './externalAppUrl';
import type { WebPageComponent } from './webView.types';

/** Answers whether the page itself goes there. */
function stayOnPage({ url }: { url: string }): boolean {
  const app = readAppAddress(url);
  if (app) void openAddress(app);
  return !app;
}

export const WebPage: WebPageComponent = ({ url, onAddressChange, onLoadFailed, ...shown }) => {
  const lastAddress = useRef('');
  /** The web view speaks up when a load starts and again when it ends. */
  const reportOnce = (address: string) => {
    if (address === lastAddress.current) return;
    lastAddress.current = address;
    onAddressChange?.(address);
  };
  return (
    <WebView
      {...shown}
      source={{ uri: url }}
      originWhitelist={['*']} // or it keeps all other addresses from the next function
      onShouldStartLoadWithRequest={stayOnPage}
      setSupportMultipleWindows={false}
      onNavigationStateChange={(page) => reportOnce(page.url)}
      onError={onLoadFailed}
      onHttpError={onLoadFailed}
      // The system has ended the process that drew the page. To load it again could pay twice.
      onContentProcessDidTerminate={onLoadFailed}
      onRenderProcessGone={onLoadFailed}
    />
  );
};
