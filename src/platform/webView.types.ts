import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  url: string;
  /** Called whenever the page's URL changes. In a browser, a page of another origin must report its URL itself. */
  onAddressChange?: (address: string) => void;
  onLoadEnd?: () => void;
  /** Called if a page can't be loaded. In a browser, also called for each page of another origin, because the app can't
   * see whether such a page is an error. */
  onLoadFailed?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
};

export type WebPageComponent = ComponentType<WebPageProps>;
