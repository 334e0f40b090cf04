import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageComponent } from './webView.types';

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
      onNavigationStateChange={(page) => reportOnce(page.url)}
      onError={onLoadFailed}
      onHttpError={onLoadFailed}
    />
  );
};
