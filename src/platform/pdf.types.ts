import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** A data URL or a web URL. */
  url: string;
  cache?: boolean;
  placeholder: ReactElement;
  style?: StyleProp<ViewStyle>;
};

export type PdfViewComponent = ComponentType<PdfViewProps>;
