import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  url: string;
  /** Hears every address that the page moves to, each once, as far as the device may know it. */
  onAddressChange?: (address: string) => void;
  onLoadEnd?: () => void;
  /** Hears that a page did not come, or, in a browser, that it keeps its address to itself. */
  onLoadFailed?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
};

export type WebPageComponent = ComponentType<WebPageProps>;
